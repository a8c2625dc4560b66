namespace Tovana.Contents.Exp.E0562;

/// <summary>How things go that don't belong in a computer.</summary>
internal static class Departures
{
    private const float BiteSeconds = 0.2f, FlySeconds = 1, Away = 1500;

    private static readonly Vector2[] s_bites = [new(0.42f, 0.3f), new(0.42f, -0.16f), new(0.1f, 0.4f), new(0.14f, -0.36f), new(-0.06f, 0.02f)];

    /// <summary>Bite by bite.</summary>
    public static async Task IsEaten(Node food, CancellationToken token)
    {
        var look = food.Get<SpriteRenderer>()!;
        var whole = look.Sprite!;
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.e0562_cookie_3);
        for (var bites = 1; bites <= s_bites.Length; bites++)
        {
            look.Sprite = new Sprite(Bitten(whole.Picture!, bites)) { PixelsPerUnit = whole.PixelsPerUnit };
            food.Pulse(1.06f, BiteSeconds);
            await Wait.Seconds(BiteSeconds, token);
        }
    }

    /// <summary>It turns over and over.</summary>
    public static async Task FliesOff(Node thing, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.c0263_11_blockfail);
        thing.ScaleTo(1, FlySeconds);
        Tween.Between(0, -360, FlySeconds, angle => thing.LocalAngles = new(0, 0, angle)).On(thing);
        await thing.MoveLocalTo(new Vector2(Away, 500), FlySeconds).Ease(Ease.InBack).Finished(token);
    }

    /// <summary>Nobody came for that.</summary>
    public static Task IsNoUse(Node thing, CancellationToken token) => Wait.Seconds(SoundLoader.PlaySfxFromKey(E0562_SoundKey.c0263_11_blockfail), token);

    private static Picture Bitten(Picture food, int bites) => Picture.Draw($"{food.Name} after {bites} bites", food.Size.X, food.Size.Y, p =>
    {
        p.Draw(food, Rect.Around(default, food.Size));
        foreach (var bite in s_bites.Take(bites))
            p.Erase(Shape.Circle(bite * food.Size, food.Size.X * 0.26f));
    });
}
