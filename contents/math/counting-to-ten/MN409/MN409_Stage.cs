namespace Tovana.Contents.Math.MN409;

/// <summary>A pen with a broken fence. Whoever finds the number of the animals in it lets the fence be mended.</summary>
public sealed class MN409_Stage : CustomShareDataStage<MN409_ShareData>
{
    private const float Apart = 2400, WalkSeconds = 2.5f, PopUpSeconds = 0.4f, SignSeconds = 0.3f, RegretSeconds = 0.7f, CountSeconds = 0.8f;
    private const int MissesToCount = 2;

    /// <summary>The pen with all that stands in it; it comes nearer while the hero walks.</summary>
    public Node strip = null!;
    public SkeletonRenderer[] animals = [];
    public Node brokens = null!, normals = null!;
    public Node[] signs = [];

    /// <summary>Which sign is right.</summary>
    public int answerIndex;

    /// <summary>The key of the animals' voice.</summary>
    public string animalName = "";
    public ParticleSystem dust = null!;

    /// <summary>The animals that the child has touched, each once.</summary>
    private readonly HashSet<SkeletonRenderer> _counted = [];

    protected override float SecondsAfterMistake => 1;

    protected override async Task Run()
    {
        foreach (var animal in animals)
            WhenTapped(animal.Node, () =>
            {
                Count(animal);
                // Whoever is still answering needn't begin again.
                if (animal.State.Current()?.Is("touch") == true)
                    return;
                SoundLoader.PlaySfxFromKey(animalName);
                animal.State.PlayOnce("touch");
            });
        if (IsFirstStage)
            await Say(MN409_SoundKey.hero_greeting);
        // On the way already the child hears what is asked.
        var task = MN409_SoundKey.intro[Index];
        BeginTask(task);
        await Walk();
        foreach (var sign in signs)
            sign.PopUp(PopUpSeconds);
        await Pause(PopUpSeconds);
        await Find(signs, signs[answerIndex], react: React, task: task);
        await Mend();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        normals.IsSwitchedOn = false;
        strip.LocalPosition += new Vector3(Apart, 0, 0);
        foreach (var sign in signs)
            sign.LocalScale = default;
    }

    /// <summary>Whoever errs again hears who is counted, and how.</summary>
    protected override async Task SayReason(string line)
    {
        if (Misses % MissesToCount != 0)
        {
            await base.SayReason(line);
            return;
        }
        await Pause(RegretSeconds);
        await Say(MN409_SoundKey.together);
        await CountAloud(animals.Select(static animal => animal.Node), apart: CountSeconds);
    }

    /// <summary>The signs are small beside the animals: they swell more than elsewhere.</summary>
    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(signs, 1.34f).Start(token);

    private void React(Node wrong)
    {
        _counted.Clear();
        SoundLoader.PlaySfxFromKey(MN409_SoundKey.fail);
        customShareData.Hero("wrong");
        SwellForHelp(signs[answerIndex]);
    }

    /// <summary>Whoever touches one after the other hears how many these are by now, unless somebody speaks of something else.</summary>
    private void Count(SkeletonRenderer animal)
    {
        if (_counted.Count == animals.Length)
            _counted.Clear();
        if (_counted.Add(animal) && (!SoundManager.Instance.IsPlayingNar || NumberWords.IsCounted(SoundManager.Instance.Line?.Name ?? "")))
            SpokenNumber.Say(_counted.Count);
    }

    private async Task Walk()
    {
        SoundLoader.PlaySfxFromKey(MN409_SoundKey.wagon);
        customShareData.Hero("walk", loop: true);
        customShareData.Roll(Apart, WalkSeconds);
        foreach (var pen in new[] { customShareData.mended, strip })
            pen?.MoveBy(new(-Apart, 0), WalkSeconds).Ease(Ease.Linear);
        await Pause(WalkSeconds);
        customShareData.mended?.Destroy();
        customShareData.mended = null;
        customShareData.Hero("idle", loop: true);
    }

    private async Task Mend()
    {
        signs[answerIndex].Pulse(1.2f, 0.75f, 2);
        Burst(signs[answerIndex]);
        var counted = Explain(MN409_SoundKey.answerbuttonclick.Of(animals.Length), [.. animals.Select(static animal => animal.Node)]);
        customShareData.Hero("correct");
        foreach (var animal in animals)
            animal.State.Set(0, "dance", loop: true);
        SoundLoader.PlaySfxFromKey(animalName);
        SoundLoader.PlaySfxFromKey(MN409_SoundKey.boom);
        dust.PlayOnce(seconds: 0.6f);
        await Pause(0.25f);
        SoundLoader.PlaySfxFromKey(MN409_SoundKey.fence);
        (brokens.IsSwitchedOn, normals.IsSwitchedOn) = (false, true);
        await Task.WhenAll(counted, RingOut(MN409_SoundKey.stageclear, 1.75f));
        await Pause(customShareData.hero.Call(Cry.Joy));
        foreach (var sign in signs)
            sign.ScaleTo(0, SignSeconds);
        await Pause(SignSeconds);
        if (IsLastStage)
            return;
        // One sees it until the next one has come.
        strip.Parent = customShareData.Node;
        customShareData.mended = strip;
    }
}
