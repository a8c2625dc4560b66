using Tovana.Common.Script.Global.Hoxen;
using Tovana.Lobby.HomeMain.Views.OverAllView;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Every lecture there is: by age, subject, and in mathematics by its part.</summary>
public sealed class HomeMain_OverAllView : HomeMain_View
{
    private const float BackSize = 106, BarGap = 24, SecondBar = 68, SecondBarTop = 150, ListTop = 244;

    /// <summary>Two hands on two subjects or ages would make all cards flash: they change only so often, in seconds.</summary>
    private const float LeastBetween = 0.35f;

    private static readonly (string Category, string Picture, string Word, Color Color)[] s_subjects =
    [
        (OverAllViewCategoryType.Math, "abacus", "SubjectNameMath", Palette.Blue),
        (OverAllViewCategoryType.Logic, "puzzle-piece", "SubjectNameLogic", Palette.Green),
        (OverAllViewCategoryType.Coding, "robot", "SubjectNameCoding", Palette.Violet),
        (OverAllViewCategoryType.Lab, "test-tube", "SubjectNameExperimental", Palette.Orange),
        (OverAllViewCategoryType.Social, "heart-hands", "SubjectNameSocial", Palette.Red),
    ];

    private static readonly (OverAllViewSubCategoryType Part, string Picture, string Word)[] s_parts =
    [
        (OverAllViewSubCategoryType.Number, "input-numbers", "HomeMain_OverAllView_1"),
        (OverAllViewSubCategoryType.Operation, "plus", "HomeMain_OverAllView_2"),
        (OverAllViewSubCategoryType.Measure, "straight-ruler", "HomeMain_OverAllView_3"),
        (OverAllViewSubCategoryType.Shape, "triangular-ruler", "HomeMain_OverAllView_4"),
    ];

    private TopUIScrollPop _head = null!;
    private TopBar _bar = null!;
    private UiRect _second = null!;
    private ChoiceBar _menuBar = null!, _subMenuBar = null!;
    private HomeMainViewCurationLevelToggle _levels = null!;
    private HomeMain_Scroller _scroller = null!;
    private OtherAge _otherAge = null!;
    private Node _nothing = null!;
    private double _nextChange;
    private int _wishes;

    public override HomeViewType viewType => HomeViewType.HomeAllView;

    private static HomeOverAllViewDataInfo Shown => Data.homeDataInfo.homeOverAllViewDataInfo!;

    /// <summary>Shows the lecture of this code in its list.</summary>
    public void JumpTo(string lectureCode) => _scroller.JumpTo(lectureCode);

    /// <summary>Shows the lectures of an age and a category from their beginning.</summary>
    /// <param name="kidLevel">The age's code.</param>
    /// <param name="category">A subject; in mathematics with its part, "Math/Shape", or else with numbers.</param>
    public void SetUp(string? kidLevel, string? category)
    {
        Data.homeDataInfo.SetHomeOverAllViewLevelData(kidLevel);
        Data.homeDataInfo.SetHomeOverAllViewCategoryData(category == OverAllViewCategoryType.Math ? $"{category}/{OverAllViewSubCategoryType.Number}" : category);
        Hoxen.Instance.SendHomeViewEnter(new AllViewEnterLogInfo(Shown.category!));
        ShowScroller(0);
    }

    protected override void Build()
    {
        _scroller = HomeMain_Scroller.Create(this, ListTop, lecture => Leave(() => Manager.lectureDataInfo.OnNext(lecture))).Fill();
        Scroll = _scroller.ScrollRect;
        _head = TopUIScrollPop.Create(this, Scroll, ListTop);
        _bar = TopBar.Create(_head);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _menuBar = ChoiceBar.Create(_bar, TopBar.Height, i => Change(() => Choose(s_subjects[i].Category, s_subjects[i].Word)).Forget(), [.. s_subjects.Select(subject => (subject.Category, subject.Picture, Game.Locales.Text(subject.Word), subject.Color))]);
        _second = _head.Box("SecondBar").Place(Corner.Top, new(0, -SecondBarTop - (SecondBar / 2)), new(0, SecondBar));
        _subMenuBar = ChoiceBar.Create(_second, SecondBar, i => Change(() => Choose($"{OverAllViewCategoryType.Math}/{s_parts[i].Part}", s_parts[i].Word)).Forget(), [.. s_parts.Select(part => ($"{part.Part}", part.Picture, Game.Locales.Text(part.Word), Palette.Blue))]);
        _levels = HomeMainViewCurationLevelToggle.Create(_second);
        _levels.SelectedKidLevel.Subscribe(level => Change(() =>
        {
            SetUp(level.ToKidLevel(), Shown.category);
            Tell().Forget();
        }).Forget()).AddTo(this);
        _otherAge = OtherAge.Create(this, () => SetUp(KidLevel.SixAge, Shown.category));
        _nothing = this.Friend(Cast.Bimo, "curious", Corner.Middle, new(0, -320)).Node;
        HomeMain_GoToTopButton.Create(this, Scroll);
        BackgroundScroll.Create(this, Scroll);
    }

    protected override void Arrange()
    {
        var width = Manager.ContentWidth;
        _bar.Rect.Size = new(width, TopBar.Height);
        _second.Size = new(width, SecondBar);
        var menu = width - BackSize - BarGap;
        _menuBar.Place(Corner.Right, new(-menu / 2, 0));
        _menuBar.SetWidth(menu);
        var parts = width - _levels.Rect.Size.X - BarGap;
        _subMenuBar.Place(Corner.Left, new(parts / 2, 0));
        _subMenuBar.SetWidth(parts);
        _levels.Place(Corner.Right, new(-_levels.Rect.Size.X / 2, 0), _levels.Rect.Size);
        if (Node.IsActive)
            ShowScroller(_scroller.Progress);
    }

    protected override Task Fill()
    {
        // Schools begin with what only they have.
        var category = Shown.level == KidLevel.SchoolCourse && Shown.category is not (OverAllViewCategoryType.Coding or OverAllViewCategoryType.Lab) ? OverAllViewCategoryType.Coding : Shown.category;
        SetUp(Shown.level, category);
        // Newer lists are no news to the child.
        if (ViewStateReactiveProperty.CurrentValue != EViewState.Shown)
            Tell().Forget();
        return Task.CompletedTask;
    }

    private void Choose(string category, string word)
    {
        SetUp(Shown.level, category);
        Tell(word).Forget();
    }

    /// <summary>Says what the child has chosen, and behind that whose lectures these are, if they are for others.</summary>
    private async Task Tell(string? word = null)
    {
        var wish = _wishes;
        if (word is not null)
            await this.Say(word);
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, Lifetime.Token);
        if (wish == _wishes)
            _otherAge.Tell();
    }

    /// <summary>Shows something else, at once or soon. The last wish counts, unless the child has gone elsewhere.</summary>
    private async Task Change(Action show)
    {
        var (wish, rest) = (++_wishes, (float)(_nextChange - Game.Clock.RealTime));
        if (rest > 0)
            await Wait.RealSeconds(rest, Lifetime.Token);
        if (wish != _wishes || !Node.IsActive)
            return;
        _nextChange = Game.Clock.RealTime + LeastBetween;
        // Where the child has stood in another list means nothing in this one.
        Data.homeDataInfo.homeMainScrollNormalizedPosDict.Remove(viewType);
        show();
    }

    private void ShowScroller(float start)
    {
        var (level, category) = (Shown.level, Shown.category ?? "");
        var names = category.Split('/');
        _menuBar.Show(Array.FindIndex(s_subjects, subject => subject.Category == names[0]));
        _subMenuBar.Node.IsSwitchedOn = names.Length > 1;
        _subMenuBar.Show(Array.FindIndex(s_parts, part => $"{part.Part}" == names[^1]));
        _levels.Show(KidLevel.ToEKidLevel(level));
        var list = Data.OverAllListDataInfo?.FirstOrDefault(list => list.level == level);
        var rows = CatalogueRows.Create(list, category, Manager.Columns);
        _scroller.Show(rows, Manager.ContentWidth, start);
        _head.Show();
        var isForOthers = rows.Count == 0 && list is not null && level != KidLevel.SixAge;
        _otherAge.Show(isForOthers, isForSchool: level == KidLevel.SchoolCourse);
        _nothing.IsSwitchedOn = rows.Count == 0 && !isForOthers;
    }
}
