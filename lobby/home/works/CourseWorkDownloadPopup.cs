using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Common.Script.Global.Hoxen;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>One picture, as large as it fits. It can be put into the family's album, and grown-ups can throw it away.</summary>
internal sealed class CourseWorkDownloadPopup : Component
{
    private const float Darkness = 0.66f, Edge = 100, HighestPicture = 750, PictureY = 62, Rim = 22, ButtonSize = 150, ButtonY = 92, ButtonsApart = 200, CloseSize = 124, MarkSize = 260, MarkSeconds = 2;
    private static readonly Vector2 s_questionSize = new(980, 660);

    private static readonly Picture s_save = Picture.Draw("save", 100, 100, static p =>
    {
        p.Stroke(Shape.Draw(static line => line.Move(0, 34).Line(0, -8)), Color.White, 15);
        p.Stroke(Shape.Draw(static line => line.Move(-20, 8).Line(0, -12).Line(20, 8)), Color.White, 15);
        p.Stroke(Shape.Draw(static line => line.Move(-32, -18).Line(-32, -34).Line(32, -34).Line(32, -18)), Color.White, 13);
    });

    private readonly ImageSaveWorker _imageSaveWorker = new();
    private PopupCanvas _popup = null!, _question = null!;
    private Image _frame = null!, _missing = null!, _mark = null!, _sign = null!, _save = null!;
    private RawImage _picture = null!;
    private CourseWorkInfoNTexture2DPair _pair = null!;
    private Action<CourseWorkInfoNTexture2DPair> _deleted = null!;
    private Action<Action> _askGrownUp = null!;
    private float _width = HomeMainViewManager.CanvasHeight;
    private bool _isSaveProcessing, _isDeleting;

    private string LectureCode => GameDataInfoUtils.FindLectureInfoByLectureId(_pair.courseWorkInfo.id)?.courseCode ?? "";

    /// <summary>Makes a popup that nobody sees yet.</summary>
    /// <param name="parent">What it lies over.</param>
    /// <param name="askGrownUp">Lets only grown-ups go on.</param>
    /// <param name="deleted">Told each picture that was thrown away.</param>
    public static CourseWorkDownloadPopup Create(Component parent, Action<Action> askGrownUp, Action<CourseWorkInfoNTexture2DPair> deleted)
    {
        var popup = parent.Box("WorkPopup").Node.Add<CourseWorkDownloadPopup>(popup => (popup._askGrownUp, popup._deleted) = (askGrownUp, deleted));
        // Beside the views, and below the question for grown-ups.
        var home = popup.Node.FindAbove<HomeMainEntry>()!.Node;
        (popup._popup, popup._question) = (new(home, "LargeWork", UiOrder.Buttons - 2), new(home, "WorkQuestion", UiOrder.Buttons - 1));
        return popup;
    }

    public void Show(CourseWorkInfoNTexture2DPair pair)
    {
        _pair = pair;
        _popup.Show(Darkness, Build);
        Load(pair).Forget();
        Hoxen.Instance.SendCourseWorkEvent(ECourseWorkAction.View, LectureCode);
    }

    /// <summary>Closes the question, or else itself; false when neither is open.</summary>
    public bool GoBack()
    {
        if (!_popup.IsShown)
            return false;
        HomeMainSoundKey.PlayButtonSound();
        (_question.IsShown ? _question : _popup).Hide();
        return true;
    }

    /// <summary>Takes the room that the screen has now.</summary>
    public void OnCameraAspectChanged(HomeMainViewManager manager)
    {
        _width = manager.CanvasWidth;
        if (_popup.IsShown)
            Fit();
    }

    protected override void OnDisable() => Hide();

    private void Build(Canvas canvas)
    {
        canvas.Panel(Color.Clear, name: "Night").Fill().Button(() => GoBack()).GivesWay = false;
        _frame = canvas.Panel(Color.White, 30, "Frame");
        _frame.HasShadow = true;
        _picture = new Node("Picture", _frame.Node).Add<RawImage>().Fill(Rim, Rim, Rim, Rim);
        _missing = _frame.Image(new Sprite(Pictures.Get("framed-picture"))).Place(Corner.Middle, size: new(300));
        (_picture.IsTarget, _missing.IsTarget) = (false, false);
        _frame.RoundButton(Icons.Close, Palette.Violet, CloseSize, () => GoBack()).Place(Corner.TopRight, new(-8), new(CloseSize)).Node.Name = "CloseWork";
        _save = canvas.RoundButton(s_save, Palette.Green, ButtonSize, OnDownloadButtonClick).Place(Corner.Bottom, new(-ButtonsApart / 2, ButtonY), new(ButtonSize));
        canvas.RoundButton(Icons.Bin, Palette.Red, ButtonSize, OnDeleteButtonClick).Place(Corner.Bottom, new(ButtonsApart / 2, ButtonY), new(ButtonSize)).Node.Name = "Bin";
        _save.Node.Name = "Save";
        _mark = canvas.Panel(Palette.Green, MarkSize / 2, "Mark").Place(Corner.Middle, new(0, PictureY), new(MarkSize));
        _sign = _mark.Image(new Sprite(Icons.Confirm)).Fill(20, 20, 20, 20);
        (_mark.HasShadow, _mark.IsTarget, _sign.IsTarget, _mark.Node.IsSwitchedOn) = (true, false, false, false);
        // It is seen until the popup has faded away.
        Disposable.Create(_pair.UnloadTexture2D).AddTo(_picture);
        _frame.Node.LocalScale = Vector3.Zero;
        _frame.Node.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }

    private async Task Load(CourseWorkInfoNTexture2DPair pair)
    {
        var loading = pair.LoadTexture2D();
        if (!loading.IsCompleted)
            ShowPicture();
        await loading;
        if (_picture.Alive() && pair == _pair)
            ShowPicture();
    }

    private void ShowPicture()
    {
        var picture = _pair.texture2D;
        (_picture.Texture, _picture.Node.IsSwitchedOn, _missing.Node.IsSwitchedOn, _save.Node.IsSwitchedOn) = (picture, picture is not null, picture is null, picture is not null);
        _imageSaveWorker.SetBytes(picture?.ToJpeg());
        Fit();
    }

    private void Fit()
    {
        var size = _pair.texture2D is { } picture ? new Vector2(picture.Width, picture.Height) : new Vector2(4, 3);
        var scale = MathF.Min((_width - (2 * Edge)) / size.X, HighestPicture / size.Y);
        _frame.Place(Corner.Middle, new(0, PictureY), (size * scale) + new Vector2(2 * Rim));
    }

    private void Hide()
    {
        _question.Hide();
        _popup.Hide();
    }

    private void OnDownloadButtonClick()
    {
        if (_isSaveProcessing)
            return;
        SaveImageProcess().Forget();
        Hoxen.Instance.SendCourseWorkEvent(ECourseWorkAction.Download, LectureCode);
    }

    private async Task SaveImageProcess()
    {
        _isSaveProcessing = true;
        try
        {
            _imageSaveWorker.ResetPermissionState();
            await ShowMark(await _imageSaveWorker.CheckPermission() && await _imageSaveWorker.SaveImageToPhotoApp());
        }
        finally
        {
            _isSaveProcessing = false;
        }
    }

    private void OnDeleteButtonClick() => _question.Show(Darkness, canvas => QuestionBox.Build(canvas, s_questionSize, (Cast.Bimo, "curious"), Game.Locales.Text("CourseWorkDelete"),
        new(Icons.Back, Palette.Violet, Game.Locales.Text("No"), _question.Hide),
        new(Icons.Bin, Palette.Red, Game.Locales.Text("Yes"), AskGrownUp)).AskAloud("CourseWorkDelete").Forget());

    /// <summary>Nobody can bring a picture back, and two touches on red buttons are soon done.</summary>
    private void AskGrownUp()
    {
        _question.Hide();
        _askGrownUp(() => Delete().Forget());
    }

    private async Task Delete()
    {
        if (_isDeleting)
            return;
        var pair = _pair;
        _isDeleting = true;
        try
        {
            await APIManager.Instance.DeleteCourseWork(pair.courseWorkInfo.uniqueKey);
        }
        catch (APIException error)
        {
            FWDebug.LogWarning($"[CourseWork] {error.Message}");
            await ShowMark(isGood: false);
            return;
        }
        finally
        {
            _isDeleting = false;
        }
        if (!IsAlive)
            return;
        Hoxen.Instance.SendCourseWorkEvent(ECourseWorkAction.Delete, LectureCode);
        Game.PlayEffect(HomeMainSoundKey.Whoosh);
        Hide();
        _deleted(pair);
    }

    /// <summary>Says without words whether it worked.</summary>
    private async Task ShowMark(bool isGood)
    {
        // Whoever has closed the picture meanwhile sees for itself.
        if (!_mark.Alive())
            return;
        (_mark.Color, _sign.Sprite) = (isGood ? Palette.Green : Palette.Red, new Sprite(isGood ? Icons.Confirm : Icons.Close));
        Game.PlayEffect(isGood ? "success" : HomeMainSoundKey.Fail);
        _mark.Node.Pop(isShown: true);
        await Wait.Seconds(MarkSeconds, _mark.Lifetime.Token);
        _mark.Node.Pop(isShown: false);
    }
}
