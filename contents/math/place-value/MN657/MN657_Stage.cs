namespace Tovana.Contents.Math.MN657;

/// <summary>Somebody comes to a way that has lost its pieces. The child lays them in the order of their numbers, and then it goes on.</summary>
public abstract class MN657_Stage : StageBase
{
    private const float ComeSeconds = 1.6f, WaveSeconds = 0.35f;

    /// <summary>Who wants to pass, where it waits, and where it goes in the end.</summary>
    public SkeletonRenderer hero = null!;
    public Vector2 start, end;

    public MN657_DropItem[] slots = [];

    /// <summary>What is said before the child's turn, and when all pieces are there.</summary>
    public string[] opening = [];
    public string ready = "";

    private int _current;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var slot in slots)
        {
            slot.place.Takes = piece => piece == slot.piece && slots[_current] == slot;
            slot.piece.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(Scripts.MN657_SoundKey.drag);
                SpokenNumber.Say(slot.number);
            };
            slot.piece.SpeaksWhenTapped(() => SpokenNumber.Say(slot.number));
            slot.piece.Dropped += Judge;
        }
        await GoTo(start, ComeSeconds);
        hero.State.Set(0, "surprise", loop: false);
        hero.State.Add(0, "idle", loop: true);
        foreach (var story in opening[..^1])
            await Say(story);
        SoundLoader.PlaySfxFromKey(Scripts.MN657_SoundKey.choisOn);
        foreach (var slot in slots)
            slot.piece.Node.ExFadeActive(true, 0.5f);
        slots[0].HighlightOn(true);
        GiveTask(opening[^1]);
        ShowHow(alsoWhich: true);
        Sigh(() => hero.State.PlayOnce("curious")).Forget();
    }

    protected override void OnCreate()
    {
        hero.Node.LocalPosition = new(start - new Vector2(600, 0), 0);
        foreach (var slot in slots)
            slot.piece.Node.IsSwitchedOn = false;
    }

    /// <summary>The hero gets to its place, and later passes over all pieces.</summary>
    protected abstract Task GoTo(Vector2 place, float seconds);

    protected abstract Task Cross();

    /// <summary>The hero is glad about a piece; the child can take the next one meanwhile.</summary>
    protected abstract Task Praise(int pieces);

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Interact!.CanInteract = false;
            Hit();
            GoOn().Forget();
        }
        else
            Refuse(drop.Piece == slots[_current].piece ? Scripts.MN657_SoundKey.otherGap : Scripts.MN657_SoundKey.narr_7);
    }

    private async Task GoOn()
    {
        SoundLoader.PlaySfxFromKey(Scripts.MN657_SoundKey.success);
        Burst(slots[_current].Node);
        slots[_current].HighlightOn(false);
        _current++;
        hero.State.Set(0, "correct", loop: false);
        hero.State.Add(0, "idle", loop: true);
        if (_current < slots.Length)
        {
            slots[_current].HighlightOn(true);
            OpenTurn(Scripts.MN657_SoundKey.narr_11);
            await GoOn(() => Praise(_current));
            return;
        }
        await Praise(_current);
        await EndOfNumber();
        foreach (var slot in slots)
        {
            slot.piece.Node.Pulse(1.25f);
            await Pause(WaveSeconds);
        }
        await Say(ready);
        await Cross();
        CompleteStage();
    }

    private void Refuse(string reason)
    {
        SoundLoader.PlaySfxFromKey(Scripts.MN657_SoundKey.fail);
        hero.State.Set(0, "wrong", loop: false);
        hero.State.Add(0, "idle", loop: true);
        MissAndReply(reason).Forget();
    }

    /// <summary>A piece that was taken says its number to the end.</summary>
    protected Task EndOfNumber() => SoundLoader.Quiet(Visit);
}
