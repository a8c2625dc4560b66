namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

/// <summary>All that the face can wear, with a button for each part of it.</summary>
public sealed class PlavoFaceRecognition_ARItemController : Component
{
    private const int TapsAtChoice = 14;

    public IReadOnlyList<PlavoFaceRecognition_ARItemPanel> arItemPanels = [];

    /// <summary>The choice on which the finger came down, and the bubble around it.</summary>
    private (PlavoFaceRecognition_ARItemPanel Panel, int Number, Rect Bubble)? _held;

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

    /// <summary>Some pull what they choose onto the face. It is worn then, just as after a tap.</summary>
    public void TakePulled(Node mirror)
    {
        if (Game.Screen.MainCamera is not { } camera)
            return;
        var finger = camera.ScreenToWorld(Game.Input.Position, 0).AsVector2();
        if (Game.Input.WentDown())
            _held = FindChoice(finger);
        if (_held is not { } held || Game.Input.IsDown())
            return;
        _held = null;
        if (held.Bubble.Contains(finger) || mirror.ExGetSeenArea()?.Contains(finger) != true || Interact.Above(Node) is not { CanInteractAndNotInteracting: true } gate)
            return;
        gate.ClickInteraction();
        held.Panel.SetNumber(held.Number);
        if (held.Number > 0)
            PartItemChanged?.Invoke();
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

    private (PlavoFaceRecognition_ARItemPanel Panel, int Number, Rect Bubble)? FindChoice(Vector2 finger)
    {
        if (arItemPanels.FirstOrDefault(static panel => panel.IsOpen) is not { } open)
            return null;
        var number = open.selectPanel.buttons.ToList().FindIndex(button => button.Node.ExGetSeenArea()?.Contains(finger) == true);
        return number < 0 ? null : (open, number, open.selectPanel.panelArea.Bounds);
    }
}
