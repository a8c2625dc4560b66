namespace Tovana.Contents.Math.MN649;

/// <summary>A flight over planets whose numbers are all to be seen. The child asks for the neighbours of its goal at the panel.</summary>
public sealed class MN649_Stage : TravelStage
{
    public MN649_UIController uiController = null!;

    protected override IReadOnlyList<Node> Asking => uiController.Questions;

    /// <summary>All numbers are to be seen.</summary>
    protected override (float ToLess, float ToMore, float ToSee) NeighbourSeconds => default;

    protected override float InvitingSize => 1.5f;

    protected override float SecondsToLookRound => Index == 1 ? 1.5f : 2.2f;

    protected override void HearChoice(Action choose)
    {
        foreach (var screen in uiController.Screens)
            WhenTapped(screen, choose);
        // Whoever finds the numbers on the map has answered, too.
        HearPlaces(uiController.PointOut, choose);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        uiController.Node.IsSwitchedOn = false;
    }

    /// <summary>From above one sees only the map.</summary>
    protected override void ShowNumbers(int here)
    {
        uiController.Node.IsSwitchedOn = true;
        uiController.Show(here);
    }

    protected override void Wonder()
    {
        foreach (var question in Asking)
            question.Pulse(1.15f, 0.8f, 4);
    }

    protected override void Find(int less, int more) => uiController.ShowNeighbours(less, more);

    protected override void Meet(int number, int way)
    {
        base.Meet(number, way);
        uiController.Show(number, way);
    }
}
