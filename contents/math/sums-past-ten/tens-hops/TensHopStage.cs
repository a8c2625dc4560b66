namespace Tovana.Contents.Math.TensHops;

/// <summary>A number is added in two parts: with one button the tens, each in a single leap, with the other one the ones.</summary>
public abstract class TensHopStage : SumHopStage
{
    private const int Ten = 10;

    public PushButton button_10 = null!;

    /// <summary>The key of what the child shall do with the button for tens.</summary>
    protected abstract string TensKey { get; }

    /// <summary>How many of the spaces are gone in leaps of ten.</summary>
    private int Tens => (To - From) / Ten * Ten;

    /// <summary>Whoever forgets such a leap, or takes it for a hop, hears where it has led, and whoever has counted the number there, too, where the next hop goes.</summary>
    protected override string WhyNot(int answer) =>
        Tens == 0 ? base.WhyNot(answer)
        : answer == To - 1 && answer > From + Tens ? $"From {NumberWords.Of(From + Tens)}, the first small hop goes to {NumberWords.Of(From + Tens + 1)}. Count again!"
        : CountingHint.For($"{From} + {To - From} = ?") ?? "";

    /// <summary>The last full ten can be read on the way.</summary>
    protected override string? HowToFind => Tens == 0 ? base.HowToFind : $"Find the {NumberWords.Of(To / Ten * Ten)} on the path, and count on from there!";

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
        if (Tens == 0)
            return;
        var ones = button;
        (button, Stride) = (button_10, Ten);
        await HopTo(From + Tens, TensKey);
        (button, Stride) = (ones, 1);
    }
}
