namespace Tovana.Contents.Math.Pairs;

/// <summary>
/// Things look for partners: the child lays one onto another, and both go to the shelf. When nobody is left over, their number is even.
/// </summary>
public sealed class PairStage : ToldStage
{
    private const float LieSeconds = 0.3f, LookSeconds = 1.5f, Between = 0.2f;

    public LoosePiece[] questionItems = [];

    /// <summary>How many things have found each other before the child's turn.</summary>
    public int autoCount;

    /// <summary>Has a place for each pair.</summary>
    public PairShelf shelf = null!;

    /// <summary>The number of all things, which is told at the end.</summary>
    public Node answerTitle = null!;

    private readonly List<LoosePiece> _free = [];
    private int _onTheWay;

    /// <summary>Each goes with any other one.</summary>
    protected override bool IsAllRight => true;
    protected override bool RingsAtEnd => true;

    /// <summary>Whoever puts one on the shelf by itself hears how it gets there.</summary>
    protected override bool CountsSlips => true;

    private bool IsEven => questionItems.Length % 2 == 0;

    protected override async Task Run()
    {
        _free.AddRange(questionItems);
        foreach (var item in questionItems)
        {
            item.Node.Get<DropPlace>()!.Takes = other => other != item && _free.Contains(item) && _free.Contains(other);
            item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(Pairs_SoundKey.mo404_01_pickup);
            item.Dropped += Judge;
            item.Tapped += _ => Touch(item);
        }
        await Tell(isNew: IsFirstStage, PairSome());
    }

    protected override void OnCreate() => answerTitle.IsSwitchedOn = false;

    /// <summary>Some find each other by themselves. Nothing may be taken until the last two of them have.</summary>
    private async Task PairSome()
    {
        if (autoCount > 0)
            await Pause(LookSeconds);
        var free = Game.Random.Shuffle(questionItems);
        for (var i = 0; i + 1 < autoCount; i += 2)
        {
            Pair(free[i], free[i + 1], isHeard: i == 0).Forget();
            await Pause(Between);
        }
    }

    /// <summary>Whoever touches one and then another means those two.</summary>
    private void Touch(LoosePiece item)
    {
        if (Interact!.Stirring is { } other && other != item && _free.Contains(other))
            Match(item, other);
        else
            item.Stir();
    }

    private void Match(LoosePiece one, LoosePiece other)
    {
        Hit();
        Pair(one, other, isHeard: true).Forget();
        if (_free.Count < 2)
            Finish().Forget();
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Match(drop.Piece, drop.Place!.Node.Get<LoosePiece>()!);
            return;
        }
        SoundLoader.PlaySfxFromKey(Pairs_SoundKey.mo523_02_back_02_01);
        MissAndReply(drop.Place is null ? Pairs_SoundKey.Alone : Pairs_SoundKey.Taken).Forget();
    }

    private async Task Pair(LoosePiece one, LoosePiece other, bool isHeard)
    {
        foreach (var item in new[] { one, other })
        {
            _free.Remove(item);
            item.Enabled = false;
        }
        _onTheWay++;
        await Shelve(isHeard, one.Node, other.Node);
        _onTheWay--;
    }

    /// <summary>A pair, or the one that is left over, comes to its place.</summary>
    private async Task Shelve(bool isHeard, params IReadOnlyList<Node> things)
    {
        Burst(things[^1]);
        if (isHeard)
            SoundLoader.PlaySfxFromKey(Pairs_SoundKey.mn415_done_3);
        await Pause(LieSeconds);
        await shelf.Take(Visit, things);
        if (isHeard)
            SoundLoader.PlaySfxFromKey(Pairs_SoundKey.d0262_04_smalldown);
    }

    private async Task Finish()
    {
        Interact!.CanInteract = false;
        await Wait.Until(() => _onTheWay == 0, Visit);
        if (!IsEven)
            await Shelve(isHeard: true, _free[0].Node);
        await Say(Index % 2 == 0 ? Pairs_SoundKey.kr_good_02_2 : Pairs_SoundKey.kr_good_01_2);
        answerTitle.ExFadeActive(true, 0.6f);
        if (IsEven)
            await Explain(Pairs_SoundKey.kr_mn471_na3_03, shelf.Places);
        else
        {
            _free[0].Node.Pulse(1.35f, 0.6f, 3);
            await Say(Pairs_SoundKey.kr_mn471_na3_06_01);
            await Say(Pairs_SoundKey.kr_mn471_na3_07_02);
        }
        answerTitle.Pulse(1.4f, 1);
        await Say(closing);
        await CompleteStage(Pairs_SoundKey.mn417_stepclear_4);
    }
}
