namespace Tovana.Engine;

/// <summary>
/// All that particles of one kind can look like, side by side in one picture, so that they are drawn in a single call.
/// What turns over is there in several steps of its turn.
/// </summary>
internal sealed class ParticleSheet
{
    private const int StepsOfTurn = 8;
    private const float Gap = 2;
    private const float ShadeOfBack = 0.15f;

    private readonly IReadOnlyList<Picture> _looks;

    public ParticleSheet(IReadOnlyList<Picture> looks, bool turnsOver)
    {
        _looks = looks;
        Steps = turnsOver ? StepsOfTurn : 1;
        Side = looks.Max(static look => MathF.Max(look.Size.X, look.Size.Y));
        Picture = Picture.Draw("particles", Cell * Steps, Cell * looks.Count, painter =>
        {
            for (var row = 0; row < looks.Count; row++)
                for (var step = 0; step < Steps; step++)
                    DrawCell(painter, row, step);
        });
    }

    public Picture Picture { get; }

    /// <summary>How many steps of its turn each look has.</summary>
    public int Steps { get; }

    /// <summary>The longer side of the largest look.</summary>
    public float Side { get; }

    /// <summary>The side of the square that each look has for itself.</summary>
    public float Cell => Side + Gap;

    public bool Shows(IReadOnlyList<Picture> looks, bool turnsOver) => _looks == looks && turnsOver == Steps > 1;

    private void DrawCell(Painter painter, int row, int step)
    {
        // Rows are counted from the top of the pixels, and each look is upside down there: drawing turns it over again.
        var turn = Steps == 1 ? 1 : MathF.Cos(MathF.PI * (step + 0.5f) / Steps);
        var place = Matrix3x2.CreateScale(MathF.Abs(turn), -1)
            * Matrix3x2.CreateTranslation(Cell * (step + 0.5f - (Steps / 2f)), Cell * ((_looks.Count / 2f) - row - 0.5f));
        painter.Tint = turn > 0 ? Color.White : Color.White.Darker(ShadeOfBack);
        painter.At(place, _looks[row].Draw);
        painter.Tint = Color.White;
    }
}
