namespace Tovana.Contents.Coding.C1265;

/// <summary>The child stands like an animal, and Jake takes a photo of it.</summary>
public sealed class C1265_Phase3_2 : C1265_Game
{
    private const float ComeSeconds = 0.8f, StillSeconds = 1, NumberSeconds = 1, FlashSeconds = 0.5f, RestSeconds = 0.5f;

    /// <summary>Makes the place where both stand; each visit has its own.</summary>
    public Func<Node, PoseMirror> makeMirror = null!;

    /// <summary>The poses, each with the animal that stands like this.</summary>
    public IReadOnlyList<(PoseQuestion Pose, Node Animal)> quizDataArray = [];

    public SkeletonRenderer jake = null!;
    public Vector2 jakeShown, jakeHidden;

    /// <summary>From five down to one.</summary>
    public IReadOnlyList<Node> countDown = [];
    public SpriteRenderer flash = null!;

    private Node? _place;
    private PoseMirror _mirror = null!;
    private List<(PoseQuestion Pose, Node Animal)> _coming = [];
    private (PoseQuestion, Node) _last;

    protected override Task<bool> FindChild()
    {
        Hide();
        (_coming, _last) = ([], default);
        _place = new Node("place", Node, active: false);
        _mirror = makeMirror(_place);
        _place.IsSwitchedOn = true;
        return _mirror.Open(c1265Share.cameraPermissionChecker);
    }

    protected override async Task Introduce()
    {
        // The first animal is there while it is spoken of.
        ShowAnimal();
        await Say(C1265_SoundKey.kr_c1265_na3_23);
        await Pause(RestSeconds);
        await _mirror.Begin(C1265_SoundKey.kr_c1265_na3_24, [C1265_SoundKey.kr_c1265_na3_26], Visit);
        await Say(C1265_SoundKey.kr_c1265_na3_25);
    }

    protected override async Task Play()
    {
        ShowAnimal();
        var (pose, animal) = _last = _coming[0];
        _coming.RemoveAt(0);
        var card = await _mirror.Imitate(Stage, pose, Visit);
        Stage.CloseTurn();
        await SoundLoader.Quiet(Visit);
        await TakePhoto(C1265_SoundKey.kr_c1265_na3_62, C1265_SoundKey.kr_c1265_na3_27, card);
        card.Destroy();
        animal.IsSwitchedOn = false;
    }

    protected override Task SayGoodbye() => TakePhoto(HasPlayed ? C1265_SoundKey.LastPhoto : C1265_SoundKey.kr_c1265_na3_62, C1265_SoundKey.kr_c1265_na3_28);

    protected override void OnExit()
    {
        _place?.Destroy();
        Hide();
        base.OnExit();
    }

    /// <summary>The one that stands in the pose that comes next.</summary>
    private void ShowAnimal()
    {
        if (_coming.Count == 0)
            _coming = Shuffle();
        var (pose, animal) = _coming[0];
        if (animal.IsSwitchedOn)
            return;
        _mirror.Model.State.Set(0, pose.Pose.Name, loop: true);
        animal.IsSwitchedOn = true;
        animal.PopUp();
    }

    /// <summary>None comes twice in a row, and those with the hands at the head aren't neighbours.</summary>
    private List<(PoseQuestion Pose, Node Animal)> Shuffle()
    {
        while (true)
        {
            var order = quizDataArray.ExShuffle().ToList();
            int At(StandingPose pose) => order.FindIndex(quiz => quiz.Pose.Pose == pose);
            if (order[0] != _last && Math.Abs(At(StandingPose.Reindeer) - At(StandingPose.Narwhal)) > 1)
                return order;
        }
    }

    private void Hide()
    {
        foreach (var thing in quizDataArray.Select(static quiz => quiz.Animal).Concat(countDown))
            thing.IsSwitchedOn = false;
        jake.Node.LocalPosition = new(jakeHidden, 0);
        flash.Color = Color.White.WithAlpha(0);
    }

    /// <param name="before">The key of what Jake says before it, and of what he says then.</param>
    /// <param name="card">The card of the pose. Nobody poses for the last one, which is only a game: no photo is kept of it.</param>
    private async Task TakePhoto(string before, string then, Node? card = null)
    {
        var isLast = card is null;
        await jake.Node.MoveLocalTo(jakeShown, ComeSeconds).Finished(Visit);
        var words = SoundLoader.PlayFromKey(before);
        // He counts while he still speaks. Nobody has to hold a pose for the last one.
        await Pause(isLast ? words : StillSeconds);
        foreach (var number in isLast ? [] : countDown)
        {
            number.IsSwitchedOn = true;
            number.PopUp();
            // Now one looks at the camera.
            if (number == countDown[^1])
                card!.IsSwitchedOn = false;
            try
            {
                await Pause(NumberSeconds);
            }
            finally
            {
                number.IsSwitchedOn = false;
            }
        }
        if (!isLast)
            KeepPhoto();
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0363_08_shutter);
        flash.Color = Color.White;
        flash.FadeTo(0, FlashSeconds);
        jake.State.PlayOnce("wink");
        await Say(then);
        await jake.Node.MoveLocalTo(jakeHidden, ComeSeconds).Finished(Visit);
    }

    /// <summary>Only where the family allows it.</summary>
    private void KeepPhoto()
    {
        var album = c1265Share.PhotoSaveWorker;
        if (!album.IsPermissionGranted)
            return;
        using var photo = _mirror.TakePhoto();
        album.SetBytesWithTexture2D(photo);
        album.SaveImageToPhotoApp().Forget();
    }
}
