namespace Tovana.Contents.Math.TensHops;

/// <summary>A number is added in two parts: with one button the tens, each in a single leap, with the other one the ones.</summary>
public abstract class TensHopStage : SumHopStage
{
    private const int Ten = 10;

    public PushButton button_10 = null!;

    /// <summary>The key of what the child shall do with the button for tens.</summary>
    protected abstract string TensKey { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        button_10.Node.IsSwitchedOn = false;
    }

    /// <summary>What is told before the child's turn.</summary>
    protected abstract Task Begin();

    protected sealed override async Task Introduce()
    {
        await Begin();
        var tens = (To - From) / Ten * Ten;
        if (tens == 0)
            return;
        var ones = button;
        (button, Stride) = (button_10, Ten);
        await HopTo(From + tens, TensKey);
        (button, Stride) = (ones, 1);
    }
}
