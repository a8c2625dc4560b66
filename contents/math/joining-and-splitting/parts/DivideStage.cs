namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A tray full of coins or cookies: the child shares them out as it likes, and hears into which parts the whole is split then.</summary>
public sealed class DivideStage : StageBase
{
    private const float SlideSeconds = 0.8f, HiddenAbove = 820, ShowSeconds = 0.7f, HandRests = 0.25f, EndSeconds = 1.2f, BoxSize = 340;

    public SkeletonRenderer[] friends = [];
    public PartBox[] parts = [];

    /// <summary>What brings the pieces, and what is in it: the most valuable ones first.</summary>
    public Node tray = null!;
    public LoosePiece[] pieces = [];

    /// <summary>How much there is.</summary>
    public Numeral total = null!;

    /// <summary>The keys: how the tray sounds, what it brings, what to do, and how much there was.</summary>
    public string slide = "", story = "", task = "", whole = "";

    /// <summary>The key of what is said when half of it is shared out, where that takes long.</summary>
    public string halfway = "";

    /// <summary>Whether each box always tells how much is in it.</summary>
    public bool showsAmounts;

    private Vector3 _trayPlace;

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        SoundLoader.PlayFromKey(slide);
        TellAndAsk(Begin(), Tell, task);
        return Task.CompletedTask;
    }

    /// <summary>First it is told where all of it comes from, and then what it is: the tens swell, and after them the ones.</summary>
    private async Task Tell()
    {
        var seconds = SoundLoader.PlayFromKey(story) / 2;
        var kinds = pieces.GroupBy(PartBox.Worth).ToArray();
        await Pause(seconds);
        foreach (var kind in kinds)
        {
            foreach (var piece in kind)
                piece.Node.Pulse(1.2f);
            await Pause(seconds / kinds.Length);
        }
    }

    /// <summary>The tray comes, and everybody gets something out of it.</summary>
    private async Task Begin()
    {
        await tray.MoveLocalTo(_trayPlace, SlideSeconds).Ease(Ease.OutBack).Finished(Visit);
        // Nobody goes away empty-handed, and of the tens one is left for the child.
        var tens = pieces.TakeWhile(static piece => PartBox.Worth(piece) > 1).SkipLast(1);
        foreach (var (part, piece) in parts.Zip(tens.Concat(pieces.Where(static piece => PartBox.Worth(piece) == 1))))
            await Demonstrate(piece, part);
    }

    protected override void OnCreate()
    {
        _trayPlace = tray.LocalPosition;
        tray.LocalPosition += new Vector3(0, HiddenAbove, 0);
        total.Node.IsSwitchedOn = false;
        foreach (var piece in pieces)
        {
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(Joining_SoundKey.mo503_03_touch);
            piece.Dropped += Judge;
        }
        foreach (var part in parts)
        {
            part.Box.Node.Area(new(BoxSize));
            part.Box.Node.Add<DragEventObject>().OnBeginDragEvent += (_, _) => Stay();
        }
    }

    /// <summary>Whoever pulls at what is in a box already hears where there is more, and sees it swell.</summary>
    private void Stay()
    {
        if (!Interact!.CanInteract)
            return;
        SoundLoader.PlayFromKeyIfNonePlaying(Joining_SoundKey.Stays);
        foreach (var piece in pieces.Where(static piece => piece.Place is null))
            piece.Node.Pulse(1.2f, times: 3);
    }

    private async Task Demonstrate(LoosePiece piece, PartBox part)
    {
        var place = part.Node.Get<DropPlace>()!;
        var to = part.Node.ToWorld(new Vector3(part.Spot(0), 0));
        HandGuideUtils.Drag(shareData?.HandGuide, piece.Node.Position, to, ShowSeconds);
        await Pause(HandRests);
        SoundLoader.PlayFromKey(Joining_SoundKey.MM413_pluck_4);
        await piece.Node.MoveTo(to, ShowSeconds).Finished(Visit);
        Give(piece, part);
        piece.Settle(place);
        await Pause(HandRests);
    }

    private void Give(LoosePiece piece, PartBox part)
    {
        part.Take(piece);
        friends[Array.IndexOf(parts, part)].State.PlayOnce("correct");
        if (showsAmounts)
            part.ShowAmount();
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlayFromKey(Joining_SoundKey.mo523_02_back_02_01);
            MissAndHelp();
            return;
        }
        Hit();
        SoundLoader.PlayFromKey(drop.Piece is MN608_Coin ? Joining_SoundKey.mn614_coin : Joining_SoundKey.plop);
        Give(drop.Piece, drop.Place!.Node.Get<PartBox>()!);
        var shared = pieces.Count(static piece => piece.Place is not null);
        if (shared == pieces.Length)
            Finish().Forget();
        else if (shared == pieces.Length / 2)
            SoundLoader.PlayFromKeyIfNonePlaying(halfway);
    }

    private async Task Finish()
    {
        CloseTurn();
        await Pause(EndSeconds / 2);
        SoundLoader.PlayFromKey(slide);
        var leaving = tray.MoveLocalTo(_trayPlace + new Vector3(0, HiddenAbove, 0), SlideSeconds).Ease(Ease.InQuad);
        // Cookies are seen while they are counted. Money is put away first.
        await (showsAmounts ? leaving.Finished(Visit) : Close());
        total.Node.IsSwitchedOn = true;
        SoundLoader.PlayFromKey(Joining_SoundKey.mn607_08_pop);
        total.Node.Pulse(1.3f);
        Burst(total.Node);
        foreach (var part in parts)
        {
            part.ShowAmount();
            Burst(part.Tag);
        }
        foreach (var friend in friends)
            friend.State.PlayOnce("correct");
        var amounts = string.Join(" and ", parts.Select(static part => NumberWords.Of(part.Amount)));
        await Explain(await SoundLoader.Join(whole, $"{amounts}."), [total.Node, .. parts.Select(static part => part.Tag)]);
        if (showsAmounts)
            await Close();
        if (!IsLastStage)
            SoundLoader.PlayFromKey(Joining_SoundKey.mn509_01_clear_repair);
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await Pause(EndSeconds);
        CompleteStage();
    }

    private Task Close() => Task.WhenAll(parts.Select(static part => part.Box.Close()));
}
