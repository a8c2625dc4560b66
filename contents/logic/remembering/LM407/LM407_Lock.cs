using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Logic.LM407.Script;

namespace Tovana.Contents.Logic.LM407;

/// <summary>Four dots, and a secret way from one to the other. The hand shows it, and the child draws it.</summary>
public sealed class LM407_Lock : Component
{
    private const float Apart = 104, LineWidth = 13, StepSeconds = 0.7f, LookSeconds = 0.7f;
    private const int Order = 60;

    private readonly List<LineRenderer> _shown = [];
    private LM407_Dot[] _dots = [];
    private LiveLine _line = null!;
    private int[] _way = [];
    private LectureHandGuide? _hand;

    /// <summary>Told when the whole way is drawn.</summary>
    public event Action? Opened;

    /// <summary>Told of the dots that the child has joined wrongly.</summary>
    public event Action<int, int>? Missed;

    /// <summary>How many steps of the way are drawn.</summary>
    public int Done { get; private set; }

    /// <summary>The next step, from dot to dot.</summary>
    public (int From, int To) Next => Done + 1 < _way.Length ? (_way[Done], _way[Done + 1]) : (-1, -1);

    /// <param name="way">The dots in their order: 0 and 1 are above, 2 and 3 below.</param>
    public static LM407_Lock Add(Node parent, int[] way)
    {
        var own = new Node("lock", parent).Add<LM407_Lock>();
        own._way = way;
        own._dots = [.. Enumerable.Range(0, 4).Select(i => LM407_Dot.Add(own.Node, new Vector2((i % 2) - 0.5f, 0.5f - (i / 2)) * Apart, Order + 1))];
        own.Wire();
        return own;
    }

    /// <summary>Draws the way before the child's eyes, and wipes it.</summary>
    public async Task Show(LectureHandGuide hand, CancellationToken token)
    {
        Clear();
        hand.Stop();
        hand.ShowAt(Place(0)).AppendCallback(() => Light(0));
        for (var i = 1; i < _way.Length; i++)
        {
            var step = i;
            hand.AppendCallback(() => Follow(hand, step - 1)).Move(Place(step), StepSeconds).AppendCallback(() => Light(step));
        }
        hand.AppendCallback(() => _hand = null).Delay(LookSeconds).Hide();
        await hand.SequenceToUniTask(token);
        Clear();
    }

    /// <summary>Wipes all that is drawn.</summary>
    public void Clear()
    {
        _hand = null;
        Done = 0;
        _line.StartOver();
        foreach (var line in _shown)
            line.Node.Destroy();
        _shown.Clear();
        foreach (var dot in _dots)
            dot.Color = LM407_Dot.None;
    }

    /// <summary>A wrong line is seen for a moment.</summary>
    public void ShowWrong(int from, int to)
    {
        Draw(from, LM407_Dot.Fail).SetPoint(1, _dots[to].Node.Position);
        (_dots[from].Color, _dots[to].Color) = (LM407_Dot.Fail, LM407_Dot.Fail);
    }

    protected override void OnUpdate()
    {
        if (_hand is { } hand)
            _shown[^1].SetPoint(1, hand.Node.Position);
    }

    private void Wire()
    {
        _line = Node.Add<LiveLine>(static line => (line.GoesOn, line.IsStrict, line.Color, line.Width, line.SortingOrder) = (true, true, LM407_Dot.Success, LineWidth, Order));
        foreach (var dot in _dots)
            _line.Add(dot.Node);
        _line.Joins = (from, to) => (Index(from), Index(to)) == Next;
        _line.Joined += (from, to) =>
        {
            Done++;
            (_dots[Index(from)].Color, _dots[Index(to)].Color) = (LM407_Dot.Success, LM407_Dot.Success);
            SoundLoader.PlaySfxFromKey(Data.LM407_SoundKey.dotConnect);
            if (Next.From >= 0)
                return;
            _line.LetGo();
            Opened?.Invoke();
        };
        _line.Missed += (from, to) =>
        {
            // Whoever lets go beside all dots has drawn nothing.
            if (to is not null)
                Missed?.Invoke(Index(from), Index(to));
        };
    }

    private int Index(Node dot) => Array.FindIndex(_dots, own => own.Node == dot);

    private Vector3 Place(int step) => _dots[_way[step]].Node.Position;

    private void Light(int step)
    {
        var dot = _dots[_way[step]];
        dot.Color = LM407_Dot.Success;
        dot.Node.Pulse();
        SoundLoader.PlaySfxFromKey(Data.LM407_SoundKey.dotConnect);
    }

    private void Follow(LectureHandGuide hand, int step)
    {
        if (_shown.Count > 0)
            _shown[^1].SetPoint(1, Place(step));
        _shown.Add(Draw(_way[step], LM407_Dot.Success));
        _hand = hand;
    }

    private LineRenderer Draw(int from, Color color)
    {
        var line = new Node("line", Node).Add<LineRenderer>(line => (line.Count, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (2, LineWidth, LineWidth, color, SortingLayers.Object, Order));
        line.SetPoint(0, _dots[from].Node.Position);
        line.SetPoint(1, _dots[from].Node.Position);
        return line;
    }
}
