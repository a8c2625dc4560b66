using Tovana.Contents.Math.MN401.Scripts;
using Tovana.Modules.Common.Selk;

namespace Tovana.Contents.Math.MN401;

/// <summary>One window: the child knocks, it opens, and the friends behind it are counted.</summary>
public sealed class MN401Stage : StageBase
{
    public MN401Window window = null!;
    public MN401Target[] targets = [];

    /// <summary>What shows the number at the end.</summary>
    public Node speechBubbleRoot = null!;

    /// <summary>Shows how many knocks are asked for, and how many came.</summary>
    public KnockDots knockDots = null!;

    /// <summary>Shines while the child may knock.</summary>
    public SpriteRenderer? windowHighlightRenderer;

    private static readonly string[] s_guideCountingHintSoundKey = [MN401_SoundKey.GuideTargetOne, MN401_SoundKey.GuideTargetTwo];
    private static readonly string[] s_numberSoundKey = [MN401_SoundKey.GuideSayOne1St, MN401_SoundKey.GuideSayTwo1St];
    private static readonly string[] s_analysisSoundKey = [MN401_SoundKey.GuideSayOne2Nd, MN401_SoundKey.GuideSayTwo2Nd];
    private static readonly string[] s_letsKnockSoundKey = [MN401_SoundKey.GuideKnockOnce, MN401_SoundKey.GuideKnockTwice];

    private readonly ObservableValue<int> _currentKnockCount = new(0);
    private MN401ShareData? _lectureShare;

    public override void LinkShareData(ShareData? share)
    {
        base.LinkShareData(share);
        _lectureShare = share as MN401ShareData;
    }

    protected override async Task Run()
    {
        var clickable = window.Node.GetOrAdd<CodingClickableObject>();
        clickable.AddClickPredicate((_, _) => Interact is { CanInteract: true } && _currentKnockCount.Value < targets.Length);
        clickable.ClickObservable.Subscribe(_ => Knock()).AddTo(this);
        Interact!.CanInteract = false;
        if (IsFirstStage)
        {
            await Say(MN401_SoundKey.LectureIntro1St);
            await Say(MN401_SoundKey.LectureIntro2Nd);
        }
        SetHighlight(true);
        OpenTurn();
        SoundLoader.PlayFromKey(s_letsKnockSoundKey[targets.Length - 1]);
        PlayClickHandGuide(Lifetime.Token).Forget();
        await Wait.Until(() => _currentKnockCount.Value >= targets.Length, Lifetime.Token);
        await ShowFriends();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        speechBubbleRoot.IsSwitchedOn = false;
        SetHighlight(false);
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (Game.Random.Range(0, 2) == 1)
            SoundLoader.PlayFromKey(MN401_SoundKey.NoReactionGuide);
        else
            shareData?.MindSet?.WhatAreYouDoingNow();
        return PlayClickHandGuide(token);
    }

    private void Knock()
    {
        Interact!.ClickInteraction();
        _lectureShare?.PlayKnockParticle(window.Node.Position);
        SoundLoader.PlayFromKey(MN401_SoundKey.WindowKnock);
        _currentKnockCount.Value++;
        knockDots.Fill(_currentKnockCount.Value);
    }

    private async Task ShowFriends()
    {
        SetHighlight(false);
        Interact!.CanInteract = false;
        await Pause(0.5f);
        knockDots.Node.IsSwitchedOn = false;
        window.OpenWindow();
        foreach (var target in targets)
            target.Show();
        await Pause(1);
        await CountFriends();
        await ShowNumber();
        SoundLoader.PlayFromKey(Index switch
        {
            1 or 3 => MN401_SoundKey.GuideGoodJob2Nd,
            2 or 4 => MN401_SoundKey.GuideGoodJob3Rd,
            _ => MN401_SoundKey.GuideGoodJob1St,
        });
        if (!IsLastStage)
            SoundLoader.PlayFromKey(MN401_SoundKey.StageClear);
        foreach (var target in targets)
            target.PlayClearAnimation();
        await Pause(2);
    }

    private async Task CountFriends()
    {
        // The next number is said while the last one still sounds.
        const float ShareBeforeNext = 0.8f;
        for (var i = 0; i < targets.Length; i++)
        {
            var length = SoundLoader.PlayFromKey(s_numberSoundKey[i]);
            targets[i].PlayCountingAnimation();
            await Pause(i < targets.Length - 1 ? length * ShareBeforeNext : length);
        }
        await Say(s_guideCountingHintSoundKey[targets.Length - 1]);
    }

    private async Task ShowNumber()
    {
        SoundLoader.PlayFromKey(s_analysisSoundKey[targets.Length - 1]);
        foreach (var target in targets)
            target.Node.Pulse();
        await Pause(0.9f);
        speechBubbleRoot.IsSwitchedOn = true;
        await speechBubbleRoot.Pulse().Finished(Lifetime.Token);
    }

    private Task PlayClickHandGuide(CancellationToken token) =>
        HandGuideUtils.Click(shareData?.HandGuide, window.Node.Position, targets.Length - _currentKnockCount.Value)?.SequenceToUniTask(token) ?? Task.CompletedTask;

    private void SetHighlight(bool isOn)
    {
        if (windowHighlightRenderer.Alive())
            windowHighlightRenderer.Enabled = isOn;
    }
}
