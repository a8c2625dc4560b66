using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>
/// A mirror in which the child's face wears glasses and the like. Where there is no camera somebody else looks out of it, and can be dressed
/// up just so.
/// </summary>
public sealed class PlavoFaceRecognition_RecognitionPhase : PlavoFaceRecognition_Phase, IShowsOnCard
{
    private const float FlashSeconds = 0.2f, StepSeconds = 1, LookSeconds = 1, PoseSeconds = 0.5f, FirstLookSeconds = 15, LostSeconds = 10, Corners = 60;

    /// <summary>How far the buttons go down, and how much of a friend is seen in the mirror.</summary>
    private const float BelowScreen = 330, Bust = 0.66f;

    public FaceMirror mirror = null!;
    public MirrorHelp help = null!;

    /// <summary>Opens the help again. Only a camera needs it.</summary>
    public ClickableObject helpButton = null!;

    public PlavoFaceRecognition_ARItemController arItemController = null!;

    /// <summary>The buttons at the lower edge.</summary>
    public AtEdge things = null!;

    /// <summary>Who steps into the photo.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    /// <summary>Says what to do; where to look; that nobody is seen any more; who is there in place of the child.</summary>
    public string taskNarration = "", lookNarration = "", lostNarration = "", drawnNarration = "";

    /// <summary>Whether the mirror may see. A lecture can ask before the game.</summary>
    public CameraPermissionChecker permission = new();

    Node IShowsOnCard.OnCard => mirror.Node;

    IEnumerable<Node> IShowsOnCard.NotOnCard => [things.Node];

    public override IEnumerable<Move> NextMoves() => help.IsOpen ? [] : arItemController.NextMoves();

    /// <summary>Shows whoever wears nothing yet how to choose.</summary>
    public Task ShowHow(CancellationToken token) => arItemController.ShowHow(Share.HandGuide, token);

    public override void OnConfirmButtonClick()
    {
        if (help.IsOpen)
        {
            help.Close();
            return;
        }
        Stage.CloseTurn();
        arItemController.ClosePanels();
        TakePhoto().Forget();
    }

    protected override void OnCreate()
    {
        helpButton.Node.IsSwitchedOn = false;
        helpButton.ClickPredicate += (_, _) => Stage.Interact is { CanInteractAndNotInteracting: true };
        helpButton.OnClick += (_, _) =>
        {
            Stage.Interact!.ClickInteraction();
            HelpAgain().Forget();
        };
    }

    protected override void OnFirstEnter(object? data) => Begin().Forget();

    protected override void OnNotFirstEnter(object? data)
    {
        SetUp();
        helpButton.Node.IsSwitchedOn = mirror.HasCamera;
        mirror.Open(permission).Forget();
        Stage.OpenTurn(taskNarration);
    }

    protected override void OnExit()
    {
        mirror.Close();
        arItemController.ClosePanels();
        base.OnExit();
    }

    protected override void OnUpdate()
    {
        arItemController.Follow(mirror.Face, mirror.UnitsPerPixel);
        arItemController.TakePulled(mirror.Node);
        if (mirror.Face is not null && !help.IsOpen)
            (mirror.lostNarration, mirror.patience) = (lostNarration, LostSeconds);
    }

    private async Task Begin()
    {
        SetUp();
        await mirror.Open(permission);
        await Pause(LookSeconds);
        if (mirror.HasCamera)
        {
            // Nobody can come back who hasn't been there yet.
            (mirror.lostNarration, mirror.patience) = (lookNarration, FirstLookSeconds);
            await PointAtHelp();
            await ShowHelp();
        }
        else
        {
            await Say(drawnNarration);
            await Pause(LookSeconds);
        }
        Stage.GiveTask(taskNarration);
        Stage.ShowStep(async token =>
        {
            await Wait.Seconds(LookSeconds, token);
            await ShowHow(token);
        });
    }

    private async Task PointAtHelp()
    {
        helpButton.Node.IsSwitchedOn = true;
        if (HandGuideUtils.Click(Share.HandGuide, helpButton.Node.ExGetSeenMiddle()) is { } hand)
            await hand.SequenceToUniTask(Visit);
    }

    /// <summary>There is nothing to choose from meanwhile.</summary>
    private async Task ShowHelp()
    {
        ShowButtons(false);
        await help.Show(lookNarration, Visit);
        ShowButtons(true);

        void ShowButtons(bool areThere) => things.Node.IsSwitchedOn = Share.drawButton.Node.IsSwitchedOn = helpButton.Node.IsSwitchedOn = areThere;
    }

    private async Task HelpAgain()
    {
        arItemController.ClosePanels();
        await ShowHelp();
        Stage.OpenTurn(taskNarration);
    }

    /// <summary>Only the child is seen at first, with all that it can choose from.</summary>
    private void SetUp()
    {
        Share.patternTextureManager.Refresh();
        (things.Distance, things.Node.IsSwitchedOn) = (default, true);
        foreach (var friend in friends)
            friend.Node.IsSwitchedOn = false;
    }

    private async Task TakePhoto()
    {
        // On narrow screens they lie over the mirror.
        Share.drawButton.Node.IsSwitchedOn = helpButton.Node.IsSwitchedOn = false;
        if (friends.Count > 0)
            await StepIn();
        var photo = CameraUtils.CaptureArea(Game.Screen.MainCamera!, mirror.liveCameraManager.Node, mirror.liveCameraManager.size - new Vector2(Corners));
        // Somebody drawn is no photo of the child.
        Share.TakePhoto(photo, isWork: mirror.HasCamera);
        SoundLoader.PlayFromKey(MagicMirror_SoundKey.c0363_08_shutter);
        Share.canvasFader!.FadeInOut(FlashSeconds, () => GoTo(PlavoFaceRecognition_Stage.EPhase.Capture));
    }

    /// <summary>Friends come up from below, while the buttons make room for them.</summary>
    private async Task StepIn()
    {
        Tween.Between(0, -BelowScreen, StepSeconds, y => things.Distance = new(0, y)).On(things.Node);
        foreach (var friend in friends)
        {
            var (x, ground, height) = (friend.Node.LocalPosition.X, -mirror.liveCameraManager.size.Y / 2, friend.Bounds.Height);
            friend.Node.IsSwitchedOn = true;
            friend.Node.LocalPosition = new(x, ground - height, 0);
            friend.Node.MoveLocalTo(new Vector2(x, ground - (height * (1 - Bust))), StepSeconds).Ease(Ease.OutBack);
            friend.State.Set(0, "greeting", loop: true);
        }
        await Pause(StepSeconds + PoseSeconds);
    }
}
