namespace Tovana.Contents.Math.MO617;

/// <summary>Friends get the crayon with the answer to their sum: for their shirts, later for their cars.</summary>
public sealed class MO617_Stage : SumPaintStage
{
    private const float FarAway = 2000, ComeSeconds = 2, GoSeconds = 3, Apart = 0.5f, SecondsToAnswer = 2.1f, SecondsToPaint = 1.5f, CelebrationSeconds = 3;

    /// <summary>What is said when all are painted. The stages with shirts are a group, after which the cars come.</summary>
    private static readonly string[]
        s_shirts = [MO617_SoundKey.character_4, MO617_SoundKey.character_4_1, MO617_SoundKey.character_4_2],
        s_cars = [MO617_SoundKey.character_5, MO617_SoundKey.character_5_2, MO617_SoundKey.character_5_3];

    public MO617_Person[] persons = [];

    /// <summary>The keys of what they say when they are painted.</summary>
    public string[] thanks = [];

    /// <summary>Whether they come and go by car.</summary>
    public bool hasCars;

    /// <summary>Whether the answer is said once more before the crayon works.</summary>
    public bool repeatsAnswer;

    /// <summary>The crayons come with the first shirts, and with the first cars.</summary>
    protected override float? SecondsToTools => (hasCars, Index) switch { (false, 0) => 1, (true, 1) => 1.7f, _ => null };

    protected override void OnCreate()
    {
        base.OnCreate();
        if (hasCars)
            foreach (var person in persons)
                person.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
    }

    protected override async Task Arrive()
    {
        if (!hasCars)
            return;
        SoundLoader.PlaySfxFromKey(MO617_SoundKey.carStart);
        await Pause(Apart);
        await Drive(Ease.OutQuad, ComeSeconds, Apart);
        SoundLoader.PlaySfxFromKey(MO617_SoundKey.carStop);
    }

    protected override void Confirm() => SoundLoader.PlaySfxFromKey(MO617_SoundKey.touchCorrect);

    protected override async Task Prove(int thing)
    {
        await Task.WhenAll(base.Prove(thing), Pause(SecondsToAnswer));
        if (repeatsAnswer)
        {
            targets[thing].Formula.Parts[^1].Pulse(1.25f, 0.6f);
            Picked?.look.Pulse(1.1f, 0.6f);
            SpokenNumber.Say(numbers[thing]);
        }
        await Pause(SecondsToPaint);
    }

    protected override async Task Praise(int thing)
    {
        persons[thing].Play("greeting");
        SoundLoader.PlaySfxFromKey(MO617_SoundKey.correctFill);
        Node.Effect(Particles.Notes, order: 40).PlayOnce(persons[thing].Node.Position, seconds: 1);
        if (hasCars)
            SoundLoader.PlaySfxFromKey(MO617_SoundKey.correctCarWait);
        await Say(thanks[thing]);
    }

    protected override void OnPick(PaintTool tool) => SoundLoader.PlaySfxFromKey(MO617_SoundKey.crayonActive);

    protected override void PlayWrong(int? thing)
    {
        base.PlayWrong(thing);
        SoundLoader.PlaySfxFromKey(MO617_SoundKey.touchFail);
        if (thing is { } given)
            persons[given].Play("wrong");
    }

    protected override void PlayBrush() => SoundLoader.PlaySfxFromKey(MO617_SoundKey.correctDraw);

    protected override async Task Finish()
    {
        NoReactionGuide?.StopDelayGuide();
        // After the last cars all are celebrated together.
        if (!hasCars || !IsLastStage)
        {
            foreach (var person in persons)
                person.Play("clear", loop: true);
            clear.PlayOnce();
            SoundLoader.PlaySfxFromKey(MO617_SoundKey.stageClear);
        }
        var praise = Say(hasCars ? s_cars[Index - 1] : s_shirts[Index]);
        if (hasCars)
        {
            await Pause(Apart);
            SoundLoader.PlaySfxFromKey(MO617_SoundKey.correctCarStart);
            await Task.WhenAll(praise, Drive(Ease.InQuad, GoSeconds, IsLastStage ? 0 : Apart));
        }
        else
        {
            await Task.WhenAll(praise, Pause(CelebrationSeconds));
            // They say goodbye to whoever goes on.
            foreach (var person in persons)
                person.Play("greeting", loop: true);
            await Pause(MathF.Max(1, persons[0].Call(Cry.Bye)));
        }
        CompleteStage();
    }

    /// <summary>All cars drive on, as far as it takes to come or to go.</summary>
    /// <param name="apart">How much later each starts than the one before it.</param>
    private async Task Drive(Ease ease, float seconds, float apart)
    {
        var last = persons.Length - 1;
        foreach (var (i, person) in persons.Index())
        {
            person.Drive(true);
            person.Node.MoveBy(new(FarAway, 0), seconds).After((last - i) * apart).Ease(ease);
        }
        await Pause(seconds + (last * apart));
        foreach (var person in persons)
            person.Drive(false);
    }
}
