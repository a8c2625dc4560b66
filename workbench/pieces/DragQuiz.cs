/*
 * Puts one question endlessly: Run gives the first turn, and right and wrong answers both end in
 * GoOn, which gives the next.
 */
namespace Tovana.SchoolDebug.Pieces;

/// <summary>Asks for the right number, again and again.</summary>
public sealed class DragQuiz : KrunetBaseDragStage
{
    public Action<string> tell = static _ => { };

    protected override Task Run()
    {
        tell("Which number is two and two? Put it into the basket.");
        GiveTurn();
        return Task.CompletedTask;
    }

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        tell("That isn't two and two.");
        await GoOn();
    }

    protected override async Task SuccessOnCoroution()
    {
        await base.SuccessOnCoroution();
        tell("Yes, that is four!");
        await GoOn();
    }

    private async Task GoOn()
    {
        // Leaves the answer standing for a moment before the piece goes back and the turn begins.
        await Pause(1);
        currentDragItem?.MoveOriginPos();
        GiveTurn();
    }
}
