namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

/// <summary>All that the face can wear, with a button for each part of it.</summary>
public sealed class PlavoFaceRecognition_ARItemController : Component
{
    private const int TapsAtChoice = 14;

    public IReadOnlyList<PlavoFaceRecognition_ARItemPanel> arItemPanels = [];

    /// <summary>Told when the child has chosen something.</summary>
    public event Action? PartItemChanged;

    private bool HasChosen => arItemPanels.Any(static panel => panel.SelectedNumber > 0);

    /// <summary>First something to wear, and then the photo.</summary>
    public IEnumerable<Move> NextMoves() =>
        arItemPanels.FirstOrDefault(static panel => panel.IsOpen) is { } open ? [new Move.Tap(open.selectPanel.buttons[1].Node)]
        : HasChosen ? [new Move.Confirm()]
        : [new Move.Tap(arItemPanels[0].button.Node)];

    /// <summary>The hand opens the first choices, and taps at something to wear. They stay open: whoever has seen that goes on right there.</summary>
    public async Task ShowHow(LectureHandGuide? hand, CancellationToken token)
    {
        if (!arItemPanels.Any(static panel => panel.IsOpen))
        {
            await Tap(arItemPanels[0].button.Node);
            SoundLoader.PlayFromKey(MagicMirror_SoundKey.c0262_01_waterpop);
            arItemPanels[0].selectPanel.Show(arItemPanels[0]);
        }
        if (arItemPanels.FirstOrDefault(static panel => panel.IsOpen) is { } open)
            await Tap(open.selectPanel.buttons[1].Node, TapsAtChoice);

        Task Tap(Node thing, int taps = 1) => HandGuideUtils.Click(hand, thing.ExGetSeenMiddle(), taps)?.SequenceToUniTask(token) ?? Task.CompletedTask;
    }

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
