/*
 * Gathers the counted things of a sum in blocks of two rows of five. Make sizes the box for the
 * expected number; Receive then takes one thing at a time, gives it a block and waits for its
 * fall. The tenth loose one leads to Pack, which Receive also awaits, so a caller that awaits each
 * call goes on only after the narration.
 */
namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

/// <summary>Collects what is counted. Ten single ones in it become a pack.</summary>
public sealed class TrovikVisualAnswerBox : Component
{
    private const float PackSeconds = 0.5f;

    private readonly List<TrovikVisualItem> _items = [], _ones = [];
    private CounterLook _look = null!;
    private Node _ground = null!;
    private int _order, _blocks, _blockOfOnes = -1;

    /// <summary>Said when ten have become a pack.</summary>
    public string convertNarration = "";

    public IReadOnlyList<TrovikVisualItem> Items => _items;

    internal static TrovikVisualAnswerBox Make(Node parent, CounterLook look, int number, Vector2 at, int order)
    {
        var box = new Node("answer", parent) { LocalPosition = new(at, 0) }.Add<TrovikVisualAnswerBox>();
        (box._look, box._order) = (look, order);
        var picture = look.AnswerBox(look.SizeOfBox(number));
        box.Node.Picture(picture, Vector2.Zero, order: order - 1);
        // Shifts the origin to the middle of the first thing, so that the room for the whole
        // number is centred in the box.
        box._ground = new Node("things", box.Node) { LocalPosition = new(-look.Room(number).Center, 0) };
        return box;
    }

    /// <summary>Something falls in.</summary>
    public async Task Receive(TrovikVisualItem item)
    {
        _items.Add(item);
        if (item.digit == CounterLook.Ten)
        {
            await item.Drop(_ground, _look.PlaceOfTen(_blocks++));
            return;
        }
        // The first loose one claims the next block. With 7 + 5 as single ones, ten fill block 0;
        // packing empties _ones, so the eleventh opens block 1.
        if (_ones.Count == 0)
            _blockOfOnes = _blocks++;
        _ones.Add(item);
        await item.Drop(_ground, _look.PlaceOfOne(_blockOfOnes, _ones.Count - 1));
        if (_ones.Count == CounterLook.Ten)
            await Pack();
    }

    /// <summary>All in it light up together.</summary>
    public Task Blink() => TrovikVisualItem.Blink(_items);

    /// <summary>One after the other lights up.</summary>
    public async Task BlinkOneByOne()
    {
        foreach (var item in _items)
            await TrovikVisualItem.Blink([item]);
    }

    private async Task Pack()
    {
        // The pack takes over the block of its ones, so _blocks stays as it is.
        var pack = TrovikVisualItem.Make(_ground, _look, CounterLook.Ten, _look.PlaceOfTen(_blockOfOnes), _order);
        pack.Node.IsSwitchedOn = false;
        pack.Node.ExFadeActive(true, PackSeconds);
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mo661_blink_cut);
        foreach (var one in _ones)
        {
            _items.Remove(one);
            one.Node.ExFadeActive(false, PackSeconds);
        }
        _ones.Clear();
        // In front, so that BlinkOneByOne begins with it.
        _items.Insert(0, pack);
        await TrovikTaskUtility.Delay(PackSeconds, Node);
        pack.Node.Pulse(1.12f);
        await TrovikSoundUtility.PlayAsync(convertNarration, Node);
    }
}
