namespace Tovana.Contents.Math.MO640;

/// <summary>The child finds the two stars that make the number of the third one.</summary>
public sealed class MO640_Stage : AskingStage
{
    private const float BlinkSeconds = 0.4f, Away = 1200, AwaySeconds = 1;

    public MO640_Alien alien = null!;
    public MO640_Star[] stars = [];
    public ParticleSystem clear = null!;

    protected override bool BeginsWithExample => true;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var star in stars)
        {
            star.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(MO640_SoundKey.mn607_13_touch);
            star.Dropped += drop => Judge(star, drop);
        }
        // Whoever wants to take back a star that is right hears what is missing.
        StaysHere(alien.LeftArea.Node);
        LookAround().Forget();
        NoPartner.Learn(stars.Where(star => !alien.LeftArea.Takes(star)).Select(static star => star.Number), alien.Pair).Forget();
        if (IsFirstStage)
        {
            await Pause(1);
            alien.Play("wrong");
            await Say(MO640_SoundKey.kr_m_male_09_02_01);
        }
        GiveTask(task, alien.UfoStars[^1], alien.LeftLights[0], alien.LeftLights[1]);
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.mo640_05_clink);
        for (var i = 0; i < 5; i++)
        {
            // Some may have their star already.
            foreach (var (light, star) in alien.LeftLights.Zip(alien.UfoStars))
                light.IsSwitchedOn = i % 2 == 0 && !star.IsSwitchedOn;
            await Pause(BlinkSeconds);
        }
    }

    private async Task LookAround()
    {
        while (true)
        {
            await Pause(Game.Random.Range(4f, 8f));
            alien.LookAround();
        }
    }

    private void Judge(MO640_Star star, Drop drop)
    {
        if (drop.IsRight)
        {
            Match(star).Forget();
            return;
        }
        if (drop.Place is null)
        {
            SoundLoader.PlaySfxFromKey(MO640_SoundKey.mo640_04_question);
            alien.Play("curious");
            MissAndHelp();
            SoundLoader.PlayFromKey(MO640_SoundKey.OnTheLeft);
            return;
        }
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.c0361_12_blockfail);
        alien.Play("wrong");
        alien.Node.PunchPlace(new(0, -24));
        MissAndHelp();
        if (!alien.LeftArea.Takes(star))
            SoundLoader.PlayFromKey(NoPartner.Tell(star.Number, alien.Pair.Sum(), alien.Found));
    }

    private async Task Match(MO640_Star star)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.mn509_02_objectdrop);
        var item = alien.Match(star);
        var isComplete = alien.IsComplete;
        if (isComplete)
            CloseTurn();
        await Pause(SpokenNumber.Say(star.Number));
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.mo640_10_ufoloop_2);
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.mo613_11_getcoin02);
        alien.Turn(item);
        if (isComplete)
            await Complete();
    }

    private async Task Complete()
    {
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.mo640_09_marimba);
        alien.Beam();
        await Pause(0.5f);
        foreach (var star in stars)
            star.Node.ExFadeActive(false, 1);
        await Pause(1);
        await alien.Board.Read(Visit, [.. alien.UfoStars.Select(static star => new[] { star })]);
        clear.PlayOnce(alien.Node.Position);
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.mn401_02_stageclear);
        await Pause(0.8f);
        await Say(MO640_SoundKey.Thanks[Index]);
        SoundLoader.PlaySfxFromKey(MO640_SoundKey.mo640_10_ufoloop_2);
        // The last one stays to be seen.
        if (!IsLastStage)
            alien.Node.MoveBy(new(0, Away), AwaySeconds).Ease(Ease.InQuad);
        await Pause(AwaySeconds);
        CompleteStage();
    }
}
