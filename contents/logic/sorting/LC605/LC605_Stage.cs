namespace Tovana.Contents.Logic.LC605;

/// <summary>Two animals do something, and there is room for others who can do the same.</summary>
public sealed class LC605_Stage : VaskStageBase<ShareData>
{
    private const float ShowSeconds = 0.4f, JoySeconds = 1;

    public SkeletonRenderer person = null!;

    /// <summary>Who is there already, and the free places.</summary>
    public Node[] present = [];
    public Gap[] blanks = [];

    /// <summary>What all of them do there, and how it sounds.</summary>
    public string deed = "", deedSound = "";

    public string look = "", fail = "", part = "", success = "";

    private ParticleSystem _particle = null!, _twinkle = null!;

    protected override bool CountsSlips => true;

    public LC605_Stage() => isOnlyCarried = true;

    protected override void OnCreate()
    {
        places = [.. blanks];
        base.OnCreate();
        (_particle, _twinkle) = (Node.Effect(Particles.Stars), Node.Effect(Particles.Confetti));
        foreach (var choice in choices)
            choice.Get<LoosePiece>()!.OnBeginDragEvent += (_, _) => person.State.PlayOnce("curious");
        foreach (var animal in present)
        {
            Do(animal);
            OnlyShown.Add(animal, OnlyShown_SoundKey.Row);
            animal.IsSwitchedOn = false;
        }
    }

    protected override async Task Appear()
    {
        var opening = IsFirstStage ? Say(LC605_SoundKey.narr1) : Task.CompletedTask;
        person.State.PlayOnce("greeting");
        foreach (var animal in present)
        {
            SoundLoader.PlaySfxFromKey(LC605_SoundKey.fxShowIn);
            animal.IsSwitchedOn = true;
            animal.Pulse();
            await Pause(ShowSeconds);
        }
        await opening;
        SoundLoader.PlaySfxFromKey(deedSound);
        person.State.PlayOnce("point");
        await Task.WhenAll(Explain(look, present), Blink(LC605_SoundKey.fxBlank, [.. blanks.Select(static blank => blank.Mark)]));
        await ShowChoices(LC605_SoundKey.fxShowIn);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC605_SoundKey.fxFail);
        choice.Find<SkeletonRenderer>()!.State.PlayOnce("wrong");
        person.State.PlayOnce("wrong");
        await Say(HasOnlyMissed(choice) ? "" : fail);
    }

    protected override async Task Correct(Node choice)
    {
        Join(choice);
        await Say(part);
    }

    protected override async Task StageClear(Node choice)
    {
        Join(choice);
        HideOthers(choice);
        SoundLoader.PlaySfxFromKey(LC605_SoundKey.fxSuccess);
        _twinkle.PlayOnce();
        await Explain(success, [.. present, .. blanks.Select(static blank => blank.Pieces[0].Node)]);
        if (IsLastStage)
            await Say(LC605_SoundKey.end);
        await Pause(JoySeconds);
    }

    private void Join(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC605_SoundKey.fxCorrectParticle);
        SoundLoader.PlaySfxFromKey(deedSound);
        _particle.PlayOnce(choice.Get<LoosePiece>()!.Place!.Node.Position);
        person.State.PlayOnce("correct");
        Do(choice);
    }

    private void Do(Node animal) => animal.Find<SkeletonRenderer>()!.State.Set(0, deed, loop: true);
}
