using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;
using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>
/// A page of the app's own over whatever shows, on warm paper. It has one content at a time, and can ask a question over it.
/// </summary>
internal sealed class Page : Component
{
    private const float FadeSeconds = 0.25f, TitleSize = 76, Edge = 110, CloseSize = 150, WidestContent = 1760, QuestionDarkness = 0.8f;

    private Canvas _canvas = null!;
    private CanvasGroup _group = null!;
    private PopupCanvas _question = null!;
    private Action? _leave, _leaveQuestion, _confirm, _showAgain;
    private Vector2 _size;
    private long _shownAt;
    private bool _isCovered, _isForChildren;

    /// <summary>Whether a page lies over the app: then the keys are its own.</summary>
    public static bool IsOpen => Game.Current.Services.Find<Page>() is not null;

    /// <summary>Opens a page; it ends when its content answers.</summary>
    public static async Task<T> Open<T>(Action<Page, Action<T>> build)
    {
        var node = new Node("Page");
        node.Game.Scenes.Keep(node);
        var page = node.Add<Page>();
        // It may open before any scene is there.
        if (node.Game.Input.Events is null)
            node.Add<EventSystem>();
        var answer = new TaskCompletionSource<T>();
        build(page, result => answer.TrySetResult(result));
        page._group.Alpha = 0;
        page._group.FadeTo(1, FadeSeconds).Unscaled();
        var result = await answer.Task;
        page.Close();
        return result;
    }

    /// <summary>Shows a content in the place of the one before, within the frame that it gets.</summary>
    /// <param name="title">Stands above it.</param>
    /// <param name="leave">What the cross in the corner does, and the key of the same meaning.</param>
    /// <param name="build">Builds the content.</param>
    /// <param name="confirm">What the enter key does.</param>
    /// <param name="isForChildren">Whether it waits for a child, however long that takes. All others close when nobody is there any more.</param>
    public void Show(string title, Action leave, Action<UiRect> build, Action? confirm = null, bool isForChildren = false)
    {
        _question.Hide();
        (_leave, _confirm, _size, _shownAt, _isForChildren) = (leave, confirm, _canvas.Rect.Size, Game.Clock.Frame, isForChildren);
        _showAgain = () => Show(title, leave, build, confirm, isForChildren);
        _canvas.Node.DestroyChildrenNow();
        _canvas.Ground();
        var side = MathF.Max(0, (_canvas.Rect.Size.X - WidestContent) / 2);
        var frame = _canvas.Box("Frame").Fill(side, 0, side);
        var head = frame.Text(title, TitleSize, name: "Title").Place(new(0.5f, 1), new(0, -Edge), new(MathF.Min(1000, _canvas.Rect.Size.X - (4 * Edge)), TitleSize * 1.4f));
        head.Style = head.Style with { Font = Stock.Fonts.Bold, Shrinks = true };
        build(frame);
        frame.RoundButton(Icons.Close, Palette.Violet, CloseSize, leave).Place(new(1), new(-Edge), new(CloseSize));
    }

    /// <summary>Asks something over the content.</summary>
    /// <param name="build">Builds the question.</param>
    /// <param name="leave">What the key for leaving does; it ends the question unless it is told otherwise.</param>
    public void Ask(Action<Canvas> build, Action? leave = null)
    {
        _leaveQuestion = leave ?? EndQuestion;
        _question.Show(QuestionDarkness, build);
    }

    /// <summary>Lets only grown-ups go on.</summary>
    public void AskParent(Action answered, Action leave) => Ask(canvas => ParentConfirmView.Ask(canvas, answered, leave), leave);

    /// <summary>Waits for something that lies over the page; until then the keys belong to that.</summary>
    public async Task WaitFor(Task other)
    {
        _isCovered = true;
        await other;
        _isCovered = false;
    }

    public void EndQuestion() => _question.Hide();

    /// <summary>Does what has to be saved. A failure is told, and the page stays as it was.</summary>
    public bool Save(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Game.Log.Warning($"[Page] {error.Message}");
            // Nobody is told twice.
            Game.Files.HasFailed = false;
            Ask(canvas => QuestionBox.Build(canvas, new(860, 620), (Stock.Cast.Bimo, "wrong"), Game.Locales.Text("FamilyNotSaved"),
                new QuestionBox.Answer(Icons.Confirm, Palette.Green, Game.Locales.Text("Confirm"), EndQuestion)));
            return false;
        }
    }

    protected override void OnCreate()
    {
        _canvas = Node.Overlay("Content", UiOrder.Pages);
        _group = _canvas.Node.Add<CanvasGroup>();
        _question = new PopupCanvas(Node, "Question", UiOrder.Pages + 1);
        Game.Services.Set(this);
    }

    // After the fields have taken what was typed.
    protected override void OnLateUpdate()
    {
        // The window has another shape now.
        if (_size != _canvas.Rect.Size && !_question.IsShown)
            _showAgain?.Invoke();
        // The key that led here must not lead on.
        if (_isCovered || Game.Clock.Frame == _shownAt)
            return;
        if (Game.Input.WentDown(Key.Enter) && !_question.IsShown)
            _confirm?.Invoke();
        if (!GrownUps.GoBack)
            return;
        if (_question.IsShown)
            _leaveQuestion?.Invoke();
        else if (!_isForChildren || !GrownUps.HaveLeft)
            _leave?.Invoke();
    }

    private void Close()
    {
        if (Game.Services.Find<Page>() == this)
            Game.Services.Remove<Page>();
        _leave = _confirm = _showAgain = null;
        _question.Hide();
        (_group.Interactable, _group.BlocksPointers) = (false, false);
        _group.FadeTo(0, FadeSeconds).Unscaled().OnComplete(Node.Destroy);
    }
}
