namespace Tovana.Contents.Social.SE405;

/// <summary>Vezo's room, which lives through all rounds: seen as a whole, or from near.</summary>
public sealed class SE405_ShareData : FennikNormalShareData
{
    private const float Near = 1.8f, VeryNear = 2.2f, Seconds = 1.2f, WalkSpeed = 260;

    /// <summary>What is looked at for a high five, seen from the friend's feet: it leaves room for his hand.</summary>
    private static readonly Vector2 s_besideFriend = new(130, 110);

    public SkeletonRenderer mini = null!;
    public SpriteRenderer teddy = null!;
    public SE405_Play[] plays = [];
    public Panorama land = null!;

    /// <summary>The heaps that still lie about.</summary>
    public IEnumerable<SE405_Play> Heaps => plays.Where(static play => !play.IsTidy);

    /// <summary>Where the friend stands to pick the teddy up: on this side of it, so never in front of the radio.</summary>
    public Vector2 BesideTeddy
    {
        get
        {
            var place = teddy.Node.LocalPosition.AsVector2();
            return place + new Vector2(MathF.CopySign(90, mini.Node.LocalPosition.X - place.X), -20);
        }
    }

    public Task GoTo(Vector2 middle) => Show(middle, Near);

    public Task GoToFriend() => Show(mini.Node.LocalPosition.AsVector2() + s_besideFriend, VeryNear);

    /// <summary>The whole room, a little later in the day.</summary>
    public Task StandBack(float dusk)
    {
        Tween.Between(land.Dusk, dusk, Seconds, now => land.Dusk = now).On(land.Node);
        return Show(Vector2.Zero, 1);
    }

    /// <summary>The friend goes to a place in his room, however near one looks at it.</summary>
    public async Task Walk(Vector2 to)
    {
        var way = Vector2.Distance(mini.Node.LocalPosition.AsVector2(), to);
        if (way < 1)
            return;
        mini.Skeleton.ScaleX = MathF.CopySign(1, to.X - mini.Node.LocalPosition.X);
        mini.State.Set(0, "walk", loop: true);
        await mini.Node.MoveLocalTo(to, way / WalkSpeed).Ease(Ease.Linear).Finished(Lifetime.Token);
        mini.Skeleton.ScaleX = 1;
        mini.State.Set(0, "idle", loop: true);
    }

    private Task Show(Vector2 middle, float size)
    {
        // Nobody looks below the floor.
        middle.Y = MathF.Max(middle.Y, Backdrop.Height / 2 * ((1 / size) - 1));
        SoundLoader.PlaySfxFromKey(SE405_SoundKey.c0161_04_blinkwhoosh_02);
        World.ScaleTo(size, Seconds).Ease(Ease.InOutQuad);
        return World.MoveLocalTo(-middle * size, Seconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
    }
}
