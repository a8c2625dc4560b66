namespace Tovana.Contents.Math.MO502;

/// <summary>With thumbs. The friend walks in first, and shows the game when it is new.</summary>
public sealed class MO502_StageType1 : MO502_Stage
{
    private const float Away = 1400, Below = 380;

    /// <summary>The parent of the friend's hands.</summary>
    public Node charHandGroup = null!;

    protected override string Rule => MO502_SoundKey.kr_mo502_na2_03;

    protected override string ChangeSound(bool isUp) => isUp ? MO502_SoundKey.mn607_18_hands : "";

    protected override void OnCreate()
    {
        base.OnCreate();
        character.Node.LocalPosition -= new Vector3(Away, 0, 0);
        charHandGroup.LocalPosition -= new Vector3(0, Below, 0);
    }

    protected override async Task Begin()
    {
        await Pause(0.5f);
        if (!IsFirstStage)
        {
            await WalkIn();
            return;
        }
        await Task.WhenAll(WalkIn(), Introduce());
        await ShowGame();
    }

    private async Task Introduce()
    {
        await Say(MO502_SoundKey.kr_mo502_na2_01);
        await Explain(MO502_SoundKey.kr_mo502_na2_02, [.. Choices]);
    }

    private async Task WalkIn()
    {
        await character.GoBy(Away, Gait.Run, MO502_SoundKey.c0161_09_footstep, Visit);
        LayDownHands();
        character.State.PlayOnce("greeting");
        charHandGroup.MoveBy(new(0, Below), 0.7f).Ease(Ease.OutBack);
        await Pause(0.8f);
    }

    /// <summary>A thumb of the friend and one of the child's make two.</summary>
    private async Task ShowGame()
    {
        var (his, mine) = (characterHands[0], quizHands[1]);
        Wish(2);
        Move(his, true).Forget();
        await Say(MO502_SoundKey.kr_mo502_ch_ma_02_1);
        HandGuideUtils.Click(shareData?.HandGuide, mine.Node.Position + new Vector3(0, 120, 0));
        await Pause(1);
        Move(mine, true).Forget();
        await Pause(0.5f);
        character.State.PlayOnce("clear");
        clearEffect.PlayOnce();
        await Say(MO502_SoundKey.kr_mo502_ch_ma_07_2);
        await Explain(MO502_SoundKey.kr_mo502_na2_11, mine.Node, his.Node, bubble);
        bubble.IsSwitchedOn = false;
        Lower();
    }
}
