namespace Tovana.Contents.Math.MO526.Scripts;

/// <summary>A wet card with red and blue dots, which belongs on the line with the number of both.</summary>
public sealed class MO526_MoveSlot : LoosePiece
{
    public int red, blue;

    private const float GladSeconds = 1;

    /// <summary>What it looks like for a moment when it hangs on its line.</summary>
    public Node glad = null!;

    public int Sum => red + blue;

    public async Task BeGlad(CancellationToken token)
    {
        glad.IsSwitchedOn = true;
        await Wait.Seconds(GladSeconds, token);
        glad.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        glad.IsSwitchedOn = false;
    }

    protected override float SecondsHome => 0.2f;
}
