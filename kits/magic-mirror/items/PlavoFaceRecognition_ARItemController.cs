namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

/// <summary>All that the face can wear, with a button for each part of it.</summary>
public sealed class PlavoFaceRecognition_ARItemController : Component
{
    public IReadOnlyList<PlavoFaceRecognition_ARItemPanel> arItemPanels = [];

    /// <summary>Told when the child has chosen something.</summary>
    public event Action? PartItemChanged;

    private bool HasChosen => arItemPanels.Any(static panel => panel.SelectedNumber > 0);

    /// <summary>First something to wear, and then the photo.</summary>
    public IEnumerable<Move> NextMoves() =>
        arItemPanels.FirstOrDefault(static panel => panel.IsOpen) is { } open ? [new Move.Tap(open.selectPanel.buttons[1].Node)]
        : HasChosen ? [new Move.Confirm()]
        : [new Move.Tap(arItemPanels[0].button.Node)];

    public void Follow(PlavoImageAnalysisData? face, float unitsPerPixel)
    {
        foreach (var thing in arItemPanels.SelectMany(static panel => panel.accessories))
            thing.Follow(face, unitsPerPixel);
    }

    public void ClosePanels()
    {
        foreach (var panel in arItemPanels)
            panel.selectPanel.Hide();
    }

    protected override void OnCreate()
    {
        foreach (var panel in arItemPanels)
            panel.selectPanel.Chosen += number =>
            {
                if (number > 0)
                    PartItemChanged?.Invoke();
            };
    }
}
