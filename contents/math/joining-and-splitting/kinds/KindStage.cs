namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Things of several kinds go into one box, or each kind into its own: the child sees how many there are of each, and hears what they make.</summary>
public sealed class KindStage : ToldStage
{
    private const float FirstSeconds = 0.5f, SlideSeconds = 0.8f, HiddenBelow = 700, VanishSeconds = 0.25f, MixSeconds = 1.5f, PuffSeconds = 0.3f, PuffAbove = 100, PuffSize = 2, EndSeconds = 1, WholeSeconds = 0.6f, LookSeconds = 2, Calling = 1.1f, Depth = 150, SinkSeconds = 0.4f;

    public SkeletonRenderer friend = null!;
    public KindPiece[] pieces = [];
    public DropPlace[] places = [];

    /// <summary>What the pieces lie on, if it goes when it is empty.</summary>
    public Node? shelf;

    /// <summary>How many there are of each kind.</summary>
    public CountTag[] tags = [];

    /// <summary>The sign with the whole.</summary>
    public Node whole = null!;

    /// <summary>What the places look like until all is in them, and what becomes of them then.</summary>
    public Node[] before = [], after = [];

    /// <summary>What closes the places while things are mixed in them.</summary>
    public Node[] lids = [];

    public ParticleSystem[] puffs = [];

    /// <summary>The keys: what there is, what to do, and what came of it.</summary>
    public string story = "", task = "", result = "";

    /// <summary>The keys of where each kind belongs: so a mistake is answered. None where the child finds that out.</summary>
    public string[] reasons = [];

    /// <summary>Whether the whole is told before its parts.</summary>
    public bool isSplit;

    /// <summary>Whether the sign with the whole comes only when all is in its place.</summary>
    public bool wholeComesLast;

    /// <summary>Whether the sign with the whole comes only when the story has been told.</summary>
    public bool wholeComesTold;

    /// <summary>The key of what is heard of a touch, beside all that follows.</summary>
    public string touch = "";

    /// <summary>The keys of what is heard when something is on its way into its place, if anything, and when it is counted there.</summary>
    public string way = "", count = Joining_SoundKey.MM413_pluck_4;

    /// <summary>Whether the pieces are seen in their places.</summary>
    public bool showsPieces;

    /// <summary>Whether a piece sinks down in its place, behind what is seen of it in front.</summary>
    public bool sinks;

    /// <summary>Whether the places come only with the task, when all that leads to it has been told.</summary>
    public bool placesComeLast;

    /// <summary>Whether the task waits for them.</summary>
    public bool taskWaits;

    /// <summary>Whether a touch is enough, and a piece goes where it belongs by itself.</summary>
    public bool goesByTouch;

    /// <summary>Whether the hand shows at once what to do; in the first two stages it always does.</summary>
    public bool showsHow;

    private int[] _counts = [];
    private Task _coming = Task.CompletedTask;

    /// <summary>So long nothing else can be taken when something was wrong.</summary>
    public float secondsUntilBack;

    protected override float SecondsUntilBack => secondsUntilBack;

    protected override bool CountsSlips => true;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (Index < 2 || showsHow)
            ShowStep(ShowWhenThere);
    }

    /// <summary>Where all go into one place, each that still waits for that swells beside the hand.</summary>
    protected override Task ShowWay(CancellationToken token)
    {
        var way = base.ShowWay(token);
        return places.Length > 1 ? way : Task.WhenAll(way, new ScaleGuide(pieces.Where(static piece => piece.Place is null).Select(static piece => piece.Node), Calling).Start(token));
    }

    /// <summary>The hand brings nothing to a place that is still on its way.</summary>
    private async Task ShowWhenThere(CancellationToken token)
    {
        await _coming;
        token.ThrowIfCancellationRequested();
        await ShowNextMove(token);
    }

    protected override async Task Run()
    {
        friend.State.PlayOnce("greeting");
        if (!wholeComesLast && !wholeComesTold)
            ShowWhole();
        if (placesComeLast)
        {
            await Pause(IsFirstStage ? FirstSeconds : 0);
            await Explain(story, whole.IsSwitchedOn ? [whole] : []);
        }
        if (wholeComesTold)
        {
            ShowWhole();
            await Pause(WholeSeconds);
        }
        friend.LookAt(null);
        SoundLoader.PlayFromKey(Joining_SoundKey.slide);
        _coming = Task.WhenAll(places.Select(place => place.Node.MoveBy(new(0, HiddenBelow), SlideSeconds).Ease(Ease.OutBack).Finished(Visit)));
        if (taskWaits)
            await _coming;
        if (placesComeLast)
            GiveTask(task);
        else
            TellAndAsk(_coming, () => Explain(story, whole), task);
    }

    private void ShowWhole()
    {
        SoundLoader.PlayFromKey(Joining_SoundKey.mn607_08_pop);
        whole.PopUp();
        // Where all are gathered it is in a thought above.
        if (!isSplit)
            friend.LookAt(whole);
    }

    protected override void OnCreate()
    {
        _counts = new int[tags.Length];
        whole.IsSwitchedOn = false;
        foreach (var place in places)
            place.Node.LocalPosition -= new Vector3(0, HiddenBelow, 0);
        foreach (var thing in after.Concat(lids))
            thing.IsSwitchedOn = false;
        foreach (var piece in pieces)
        {
            piece.alwaysJumps = goesByTouch;
            piece.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlayFromKey(Joining_SoundKey.mo503_03_touch);
                piece.ShowMarks(false);
            };
            piece.CameHome += () => piece.ShowMarks(true);
            piece.Settled += () =>
            {
                Lie(piece);
                Count(piece);
            };
            piece.Dropped += drop => Judge(piece, drop.IsRight);
            piece.Tapped += _ => Answer(piece);
        }
    }

    /// <summary>A touch.</summary>
    private void Answer(KindPiece piece)
    {
        if (!goesByTouch)
        {
            piece.Stir();
            return;
        }
        SoundLoader.PlaySfxFromKey(touch);
        piece.ShowMarks(false);
        piece.Settle(places.First(place => place.Takes(piece)));
        Judge(piece, isRight: true);
    }

    /// <summary>Where its place becomes something else, it goes with what is there now.</summary>
    private void Lie(KindPiece piece)
    {
        if (sinks)
            piece.Node.MoveBy(new(0, -Depth), SinkSeconds).OnComplete(() => piece.Node.IsSwitchedOn = false);
        else if (!showsPieces)
            piece.Node.ScaleTo(0, VanishSeconds);
        else if (before.Length > 0)
            piece.Node.SetParent(before[piece.kind]);
    }

    private void Judge(KindPiece piece, bool isRight)
    {
        if (!isRight)
        {
            MissAndHelp(Joining_SoundKey.mo523_02_back_02_01, friend, reasons.Length > 0 ? reasons[piece.kind] : "");
            return;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(way);
        if (Array.TrueForAll(pieces, static piece => piece.Place is not null))
            CloseTurn();
    }

    /// <summary>It is there: its number grows.</summary>
    private void Count(KindPiece piece)
    {
        friend.State.PlayOnce("correct");
        var tag = tags[piece.kind];
        tag.Show(++_counts[piece.kind]);
        var isFull = _counts[piece.kind] == pieces.Count(other => other.kind == piece.kind);
        SoundLoader.PlayFromKey(isFull ? Joining_SoundKey.full : count);
        Burst(tag.Node);
        if (_counts.Sum() == pieces.Length)
            Finish().Forget();
    }

    private async Task Finish()
    {
        if (wholeComesLast)
            whole.ExFadeActive(true, WholeSeconds);
        shelf?.ExFadeActive(false, VanishSeconds);
        if (!isSplit)
        {
            friend.State.Set(0, "clear", loop: true);
            SoundLoader.PlayFromKey(Joining_SoundKey.mn607_07_marimba);
        }
        await Pause(wholeComesLast ? WholeSeconds : EndSeconds);
        // What is mixed can't be counted any more.
        if (!showsPieces)
            await Change();
        var parts = tags.Select(static tag => tag.Node);
        Node[] told = isSplit ? [whole, .. parts] : [.. parts, whole];
        await Tell(result, told);
        if (showsPieces)
            await Change();
        Ring();
        friend.State.Set(0, "clear", loop: true);
        await Pause(tuneSeconds);
        CompleteStage();
    }

    /// <summary>What is seen there is mixed. Then a puff, and the places are something else.</summary>
    private async Task Change()
    {
        if (after.Length == 0)
            return;
        SoundLoader.PlayFromKey(Joining_SoundKey.puff);
        if (showsPieces)
            await Mix();
        foreach (var (i, thing) in after.Index())
        {
            // Large enough to hide how it happens.
            puffs[i].Node.LocalScale = new(PuffSize);
            puffs[i].PlayOnce(thing.Position + new Vector3(0, PuffAbove, 0));
        }
        await Pause(PuffSeconds);
        foreach (var (i, thing) in after.Index())
        {
            (before[i].IsSwitchedOn, thing.IsSwitchedOn) = (false, true);
            thing.Pulse(1.15f);
        }
        // What was hidden is looked at before it is told.
        await Pause(showsPieces ? EndSeconds - PuffSeconds : LookSeconds);
    }

    private Task Mix()
    {
        foreach (var lid in lids)
            lid.IsSwitchedOn = true;
        foreach (var mixer in before)
            mixer.ShakePlace(new(8, 4), MixSeconds, count: 40);
        foreach (var piece in pieces)
            piece.Node.SpinBy(720, MixSeconds);
        return Pause(MixSeconds);
    }
}
