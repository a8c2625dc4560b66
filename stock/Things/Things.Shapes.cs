namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A plain shape in one colour, like a wooden piece to lay.</summary>
    public static Picture Piece(Form form, Color color, float size = 180) => Make(size, size, p => p.At(0, -size * 0.03f, p => Forms.Fill(p, form, size * 0.92f, color)), $"{form} {color}");
}
