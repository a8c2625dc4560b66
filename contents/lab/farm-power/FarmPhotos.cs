namespace Tovana.Contents.Exp;

/// <summary>Photos of the animals on the farm, from which a robot learns.</summary>
internal static class FarmPhotos
{
    private const float Edge = 34, GroundAt = 0.24f;

    private static readonly Color s_sky = Color.Rgb(0xBFE6FA), s_grass = Color.Rgb(0x9CCF72), s_straw = Color.Rgb(0xEBCB7A);

    /// <summary>How large a card is.</summary>
    public static Vector2 CardSize { get; } = new(212, 200);

    /// <param name="act">What the animal does at that moment.</param>
    /// <param name="moment">From 0 to 1.</param>
    public static Picture Card(string animal, Color color, string act = "idle", float moment = 0, bool looksLeft = false, bool inStraw = false) =>
        Shoot(Animals.Get(animal).ToPicture(act, moment), $"{animal} {act} {moment}", looksLeft, inStraw).On(Things.Card("", color, CardSize.X, CardSize.Y), CardSize - new Vector2(Edge));

    private static Picture Shoot(Picture animal, string name, bool looksLeft, bool inStraw)
    {
        var size = CardSize - new Vector2(Edge);
        return Picture.Draw($"photo of {name} {looksLeft} {inStraw}", size.X, size.Y, p =>
        {
            var photo = Craft.Box(0, 0, size.X, size.Y, 16);
            var ground = (-size.Y / 2) + (size.Y * GroundAt);
            p.Fill(photo, s_sky);
            p.Within(photo, p =>
            {
                p.Fill(Shape.Ellipse(Rect.Around(new(0, ground - (size.Y * 0.4f)), new(size.X * 1.7f, size.Y))), inStraw ? s_straw : s_grass);
                var room = new Vector2(size.X * 0.94f, size.Y * 0.84f);
                var seen = animal.Size * MathF.Min(room.X / animal.Size.X, room.Y / animal.Size.Y);
                p.At(Matrix3x2.CreateScale(looksLeft ? -1 : 1, 1), p => p.Draw(animal, Rect.Around(new(0, (seen.Y / 2) - (size.Y * 0.43f)), seen)));
            });
        });
    }
}
