namespace Tovana.Contents.Math.SumsToPaint;

/// <summary>Something white with a sum, which tells what paint it needs.</summary>
public abstract class SumTarget : Component
{
    private const float SumSize = 74;

    public Formula Formula { get; private set; } = null!;

    public bool IsPainted { get; private set; }

    /// <summary>It gets its colour, and the sum its answer.</summary>
    public void Paint(Color color)
    {
        IsPainted = true;
        Dye(color);
        Formula.Show(Formula.Parts.Count - 1);
    }

    /// <param name="sum">A whole sum; its answer is asked for.</param>
    protected void Ask(string sum, Vector2 at, int order)
    {
        Formula = new Node("sum", Node) { LocalPosition = new(at, 0) }.Add<Formula>().Write(sum, SumSize, Colors.Ink, order);
        Formula.Ask(Formula.Parts.Count - 1);
    }

    protected abstract void Dye(Color color);
}
