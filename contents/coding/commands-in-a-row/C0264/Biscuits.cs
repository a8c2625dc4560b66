namespace Tovana.Contents.Coding.C0264;

/// <summary>Stars and hearts: as dough, baked, and with cream on them.</summary>
internal static class Biscuits
{
    /// <summary>How many are baked.</summary>
    public const int Count = 8;

    private const float Size = 200;

    private static readonly Color s_baked = Color.Rgb(0xE9B25F);

    public static Color Dough { get; } = Color.Rgb(0xFBE2B0);

    /// <summary>By turns.</summary>
    public static Form FormOf(int biscuit) => biscuit % 2 == 0 ? Form.Star : Form.Heart;

    /// <summary>Cut out; one sees the cut.</summary>
    public static Picture Raw(int biscuit) => Things.Piece(FormOf(biscuit), Dough.Lighter(0.3f), Size).Sticker(Dough.Darker(0.3f), 7);

    public static Picture Baked(int biscuit) => Things.Piece(FormOf(biscuit), s_baked, Size);

    /// <summary>What lies on it when it is done, without the biscuit.</summary>
    public static Picture Icing(int biscuit, Cream cream) => Picture.Draw($"icing {FormOf(biscuit)} {cream}", Size, Size, p =>
    {
        p.Draw(Things.Piece(FormOf(biscuit), cream.Color, Size), Rect.Around(new(0, 4), new(Size * 0.78f)));
        for (var i = 0; i < 5; i++)
            p.At(Craft.Turned(0, 4, i * 72), p => p.Fill(Craft.Box(0, -Size * 0.25f, 5, 13, 2), cream.Color.Lighter(0.6f)));
        p.Draw(Bakeware.Unpacked(cream.Topping), Rect.Around(new(0, 6), new(Size * 0.36f)));
    });

    public static Picture Decorated(int biscuit, Cream cream) => Picture.Draw($"biscuit {FormOf(biscuit)} {cream}", Size, Size, p =>
    {
        p.Draw(Baked(biscuit), Rect.Around(default, new(Size)));
        p.Draw(Icing(biscuit, cream), Rect.Around(default, new(Size)));
    });
}
