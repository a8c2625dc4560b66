namespace Tovana.Contents.Math.MM616.Scripts;

/// <summary>Two things differ: the child brings each the word that tells how it is.</summary>
public sealed class MM616_Stage : AskingStage, IKnowsNextMoves
{
    private const float BetweenWords = 1, SizeInHand = 0.85f;

    /// <summary>The words, of which two fit.</summary>
    public MM616_Panel[] panelArr = [];

    /// <summary>Where the words belong, and the things above them.</summary>
    public DropPlace[] dropBox = [];
    public Node[] things = [];

    public ParticleSystem paticleCorrect = null!, paticleStageClear = null!;

    /// <summary>The keys of what there is to see, and of what is said at the end.</summary>
    public string opening = "", closing = "";

    /// <summary>For each thing the key of what tells its word.</summary>
    public string[] reasons = [];

    /// <summary>The word that was wrong last: whoever needs the hand sees where that one belongs.</summary>
    private MM616_Panel? _tried;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _tried is not null && (dropBox.ElementAtOrDefault(_tried.index) ?? Array.FindLast(dropBox, static place => place.IsFree)) is { IsFree: true } place ? ((IKnowsNextMoves)place).NextMoves() : [];

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var (i, place) in dropBox.Index())
            place.Takes = piece => piece is MM616_Panel panel && panel.index == i;
        var places = panelArr.Select(static panel => panel.Node.LocalPosition).ToArray();
        panelArr = [.. panelArr.ExShuffle()];
        foreach (var (panel, place) in panelArr.Zip(places))
        {
            panel.Node.LocalPosition = place;
            panel.SpeaksWhenTapped(() => SoundLoader.PlayFromKey(panel.word));
            panel.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM616_SoundKey.mo440_03_footstepsingle);
            panel.Dropped += Judge;
            panel.ChangesInHand(SizeInHand);
        }
        await Explain(opening, things);
        foreach (var panel in panelArr)
        {
            PopUp(panel.Node);
            await Say(panel.word);
            if (panel != panelArr[^1])
                await Pause(BetweenWords);
        }
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        foreach (var panel in panelArr)
            panel.Node.IsSwitchedOn = false;
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
            Place((MM616_Panel)drop.Piece).Forget();
        else
        {
            _tried = (MM616_Panel)drop.Piece;
            SoundLoader.PlaySfxFromKey(MM616_SoundKey.c0361_12_blockfail);
            _tried.Node.ShakeTurn(20, 1);
            // Beside both places, or where a word lies already, the child hears the task.
            if (drop.Place is { IsFree: true } place)
            {
                var thing = Array.IndexOf(dropBox, place);
                things[thing].Pulse(1.1f);
                SoundLoader.PlayFromKey(reasons[thing]);
            }
            MissAndHelp();
        }
    }

    private async Task Place(MM616_Panel panel)
    {
        _tried = null;
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MM616_SoundKey.d0262_04_smalldown);
        paticleCorrect.PlayOnce(dropBox[panel.index].Node.Position);
        things[panel.index].Pulse(1.15f);
        await Say(panel.word);
        if (Array.Exists(dropBox, static place => place.IsFree))
        {
            ReopenTurn();
            return;
        }
        SoundLoader.PlaySfxFromKey(MM616_SoundKey.mn509_06_success);
        paticleStageClear.PlayOnce(Vector3.Zero);
        await Explain(closing, things);
        await Pause(0.8f);
        CompleteStage();
    }
}
