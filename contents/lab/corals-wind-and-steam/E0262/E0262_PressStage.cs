namespace Tovana.Contents.Exp.E0262;

/// <summary>Something has to be pressed, and the hand does that several times.</summary>
public abstract class E0262_PressStage : FennikExpStage
{
    private const int Presses = 4;
    private const float Rest = 0.85f;

    protected async Task ShowPresses(CancellationToken token)
    {
        var next = shareData!.Node.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()).FirstOrDefault();
        if (next is not Move.Tap(var thing) || shareData.HandGuide is not { } hand)
            return;
        hand.Stop();
        hand.ShowAt(thing.ExGetSeenMiddle());
        for (var i = 0; i < Presses; i++)
            hand.Click1().Delay(Rest);
        await hand.Hide().SequenceToUniTask(token);
    }
}
