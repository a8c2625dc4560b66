namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>What stands at a stop of the road. It is built when the stop comes into sight, and used again for others of its kind.</summary>
public abstract class HomeMain_LectureGroup : Component
{
    /// <summary>How much of the road's height stays free above and below.</summary>
    protected const float Margin = 30;

    protected const float Radius = 60;

    private const float ClosingWidth = 560, FlagsWidth = HomeMain_Scroller.Spacing, FlagsHeight = 170;

    private static readonly Color[] s_flagColors = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Pink];

    /// <summary>Flags on a string join one stop to the next.</summary>
    private static readonly Picture s_flags = Picture.Draw("flags", FlagsWidth + 20, 150, static p =>
    {
        var half = FlagsWidth / 2;
        p.Stroke(Shape.Draw(line => line.Move(-half - 10, 50).Curve(-half / 2, -14, half / 2, -14, half + 10, 50)), Color.White, 7);
        for (var i = 0; i < s_flagColors.Length; i++)
        {
            var x = (i - ((s_flagColors.Length - 1) / 2f)) * 52;
            var y = (x * x / 270) + 2;
            p.Fill(Shape.Rounded(5, new(x - 20, y), new(x + 20, y), new(x, y - 50)), s_flagColors[i]);
        }
    });

    private Image _flags = null!;

    /// <summary>The stop at which it stands.</summary>
    public int DataIndex { get; private set; }

    public Curriculum Curriculum { get; private set; } = null!;

    protected HomeMain_Scroller Scroller { get; private set; } = null!;

    protected HomeMainViewManager Manager => field ??= Node.FindAbove<HomeMainViewManager>()!;

    public static float WidthOf(LectureGroupKind kind) => kind is LectureGroupKind.SeeMore or LectureGroupKind.GoToAge6 or LectureGroupKind.GoToLogin ? ClosingWidth : HomeMain_Scroller.CellViewMaxWidth;

    /// <summary>Builds what belongs to a kind of stop.</summary>
    public static HomeMain_LectureGroup Create(Node cell, LectureGroupKind kind, HomeMain_Scroller scroller)
    {
        HomeMain_LectureGroup group = kind switch
        {
            LectureGroupKind.Intro => cell.Add<IntroGroup>(),
            LectureGroupKind.Day or LectureGroupKind.Exp => cell.Add<DayGroup>(),
            LectureGroupKind.ProtectorConfirm => cell.Add<HomeMain_ProtectorConfirm>(),
            LectureGroupKind.SeeMore => cell.Add<HomeMain_SeeMore>(),
            _ => cell.Add<ClosingGroup>(),
        };
        group.Scroller = scroller;
        group._flags = group.Image(new Sprite(s_flags)).Place(Corner.Left, new(-FlagsWidth / 2, FlagsHeight));
        group._flags.IsTarget = false;
        group.Build();
        return group;
    }

    public void Show(int dataIndex, LectureGroupCellInfo info)
    {
        (DataIndex, Curriculum) = (dataIndex, info.Curriculum);
        _flags.Node.IsSwitchedOn = dataIndex > 0;
        Fill(info);
    }

    protected override void OnEnable()
    {
        if (Scroller is null)
            return;
        Scroller.onJumpToDataIndex += OnJumpToDataIndex;
        Scroller.onJumpToDataIndexCompleted += OnJumpToDataIndexCompleted;
    }

    protected override void OnDisable()
    {
        Scroller.onJumpToDataIndex -= OnJumpToDataIndex;
        Scroller.onJumpToDataIndexCompleted -= OnJumpToDataIndexCompleted;
    }

    protected abstract void Build();

    /// <summary>The road sets off.</summary>
    protected virtual void OnJumpToDataIndex(LectureGroupCellInfo stop) { }

    /// <summary>The road has arrived, perhaps here.</summary>
    protected virtual void OnJumpToDataIndexCompleted(int dataIndex) { }

    protected virtual void Fill(LectureGroupCellInfo info) { }

    /// <summary>The white sheet on which most of them lie.</summary>
    protected Image Sheet()
    {
        var sheet = this.Panel(Color.White, Radius, "Sheet").Fill(0, Margin, 0, Margin);
        sheet.HasShadow = true;
        return sheet;
    }
}
