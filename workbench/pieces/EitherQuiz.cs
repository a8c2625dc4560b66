namespace Tovana.SchoolDebug.Pieces;

/// <summary>Numbers that may be carried about, and are tapped from the smallest to the largest. What was found goes.</summary>
public sealed class EitherQuiz : KrunetChoiceStage<BaseClickAndDragItem>
{
    public Action<string> tell = static _ => { };

    protected override Task Run()
    {
        tell("Touch the smallest number! You may put them in order first.");
        QuizItemObjAllActive(true, 0.5f);
        GiveTurn();
        return Task.CompletedTask;
    }

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        tell("There is a smaller one.");
        GiveTurn();
    }

    protected override Task SuccessOnCoroution()
    {
        currentClickItem!.ClearOnSet();
        if (StageClearCheck())
        {
            StageClear();
            return Task.CompletedTask;
        }
        tell("And the next one?");
        GiveTurn();
        return Task.CompletedTask;
    }
}
