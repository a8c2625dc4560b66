namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

/// <summary>A box with as many things as a term of the sum says.</summary>
public sealed class TrovikVisualQuestionBox : Askable
{
    private const float OpenSeconds = 0.25f, FadeSeconds = 0.4f;

    private readonly List<TrovikVisualItem> _items = [];
    private CounterLook _look = null!;
    private Node _ground = null!;
    private int _order;

    /// <summary>The box itself, to be put on posts.</summary>
    public SpriteRenderer Look { get; private set; } = null!;

    /// <summary>What is in it, tens first.</summary>
    public IReadOnlyList<TrovikVisualItem> Items => _items;

    /// <summary>What the child shall take away, the last ones first.</summary>
    public IReadOnlyList<TrovikVisualItem> ToTake { get; private set; } = [];

    /// <param name="isLoose">Whether tens lie there as ten single ones.</param>
    internal static TrovikVisualQuestionBox Make(Node parent, CounterLook look, int number, Vector2 at, bool isLoose, int order)
    {
        var (room, size) = (look.Room(number), look.SizeOfBox(number));
        var box = new Node($"box of {number}", parent) { LocalPosition = new(at, 0) }.Add<TrovikVisualQuestionBox>();
        (box._look, box._order) = (look, order);
        var picture = look.Box(size);
        box.Outline(picture.Size - new Vector2(30), order - 2, radius: 60);
        box.Look = box.Node.Picture(picture, Vector2.Zero, order: order - 1);
        box._ground = new Node("things", box.Node) { LocalPosition = new(-room.Center, 0) };
        var (tens, ones) = System.Math.DivRem(number, CounterLook.Ten);
        for (var i = 0; i < tens; i++)
            box.AddTen(i, isLoose);
        for (var i = 0; i < ones; i++)
            box._items.Add(TrovikVisualItem.Make(box._ground, look, 1, look.PlaceOfOne(tens, i), order));
        return box;
    }

    /// <summary>Marks what the child shall take away.</summary>
    public void Take(int count)
    {
        ToTake = [.. _items.Where(static item => item.digit == 1).Reverse().Take(count)];
        foreach (var item in ToTake)
            item.Outline(new(_look.Size - 6), _order - 1, radius: _look.Size / 2, touch: new(_look.Cell));
    }

    /// <summary>What is left in it can be taken hold of, too: whoever carries one over means them all.</summary>
    public IReadOnlyList<TrovikVisualItem> Loosen()
    {
        foreach (var item in _items)
            item.Node.Area(item.Picture.Bounds.Size);
        return _items;
    }

    /// <summary>The child has taken one away.</summary>
    public void Remove(TrovikVisualItem item)
    {
        _items.Remove(item);
        ToTake = [.. ToTake.Where(other => other != item)];
        item.Substract();
    }

    /// <summary>Opens its packs: the ten in each come out one by one.</summary>
    public async Task OpenTens()
    {
        foreach (var (pack, block) in _items.Where(static item => item.digit == CounterLook.Ten).Select(static (pack, i) => (pack, i)).ToArray())
        {
            pack.Node.ExFadeActive(false, FadeSeconds);
            var at = _items.IndexOf(pack);
            _items.Remove(pack);
            for (var i = 0; i < CounterLook.Ten; i++)
            {
                var one = TrovikVisualItem.Make(_ground, _look, 1, _look.PlaceOfOne(block, i), _order);
                _items.Insert(at + i, one);
                SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mo661_blink_cut);
                one.Node.Pulse(1.3f, OpenSeconds);
                await TrovikTaskUtility.Delay(OpenSeconds, Node);
            }
        }
    }

    /// <summary>All in it light up together.</summary>
    public Task Blink() => TrovikVisualItem.Blink(_items);

    /// <summary>Who misses the small things takes one away all the same, but whoever touches one that doesn't shine hears which ones are meant.</summary>
    public override void OnPointerClick(PointerEvent pointer)
    {
        if (ToTake.Any(static item => item.IsAsked) && _items.Except(ToTake).FirstOrDefault(item => item.Picture.Bounds.Contains(pointer.WorldPosition.AsVector2())) is { } other)
        {
            other.Node.SayNo();
            SoundLoader.PlayFromKeyIfNotSaying(TrovikMathOperationCommonSound.Stays);
            return;
        }
        if (ToTake.Where(static item => item.IsAsked).MinBy(item => Vector3.Distance(item.Node.Position, pointer.WorldPosition)) is { } item)
            item.OnPointerClick(pointer);
        else
            base.OnPointerClick(pointer);
    }

    /// <summary>Counts aloud what is in it.</summary>
    public async Task Count()
    {
        var sum = 0;
        foreach (var item in _items)
        {
            item.Node.Pulse(1.25f);
            await TrovikTaskUtility.Delay(SpokenNumber.Say(sum += item.digit), Node);
        }
    }

    /// <summary>All in it goes over to the answer, one after the other, and the empty box goes away.</summary>
    public async Task Pour(TrovikVisualAnswerBox answer)
    {
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn452_insectsuccess_01);
        while (_items is [var next, ..])
        {
            _items.Remove(next);
            await answer.Receive(next);
        }
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn607_07_marimba);
        Node.ExFadeActive(false, FadeSeconds);
    }

    private void AddTen(int block, bool isLoose)
    {
        if (!isLoose)
            _items.Add(TrovikVisualItem.Make(_ground, _look, CounterLook.Ten, _look.PlaceOfTen(block), _order));
        for (var i = 0; isLoose && i < CounterLook.Ten; i++)
            _items.Add(TrovikVisualItem.Make(_ground, _look, 1, _look.PlaceOfOne(block, i), _order));
    }
}
