namespace Tovana.Contents.Math.MN401.Scripts;

/// <summary>The names under which the lecture's sounds are played.</summary>
public static class MN401_SoundKey
{
    public const string BGM = nameof(BGM);
    public const string StageClear = nameof(StageClear);
    public const string WindowKnock = nameof(WindowKnock);
    public const string WindowOpen = nameof(WindowOpen);
    public const string SnowManReact = nameof(SnowManReact);
    public const string FlowerReact = nameof(FlowerReact);
    public const string CarReact = nameof(CarReact);
    public const string WhaleReact = nameof(WhaleReact);
    public const string Greeting = nameof(Greeting);
    public const string LectureIntro1St = nameof(LectureIntro1St);
    public const string LectureIntro2Nd = nameof(LectureIntro2Nd);
    public const string GuideTargetOne = nameof(GuideTargetOne);
    public const string GuideTargetTwo = nameof(GuideTargetTwo);
    public const string GuideKnockOnce = nameof(GuideKnockOnce);
    public const string GuideKnockTwice = nameof(GuideKnockTwice);
    public const string GuideSayOne1St = nameof(GuideSayOne1St);
    public const string GuideSayTwo1St = nameof(GuideSayTwo1St);
    public const string GuideSayOne2Nd = nameof(GuideSayOne2Nd);
    public const string GuideSayTwo2Nd = nameof(GuideSayTwo2Nd);
    public const string GuideGoodJob1St = nameof(GuideGoodJob1St);
    public const string GuideGoodJob2Nd = nameof(GuideGoodJob2Nd);
    public const string GuideGoodJob3Rd = nameof(GuideGoodJob3Rd);
    public const string NoReactionGuide = nameof(NoReactionGuide);
}
