namespace Tovana.Modules.Common.Krunet;

/// <summary>
/// A quiz with pictures: the scene grows dark, the pictures come one after the other, each with its line, and the child taps the one that fits.
/// </summary>
public abstract class KrunetBaseSocialClickStage : KrunetChoiceStage<BaseClickItem>
{
    private const float FadeSeconds = 0.5f, GrowSeconds = 0.4f, Outside = 1200;

    /// <summary>Where the chosen picture can be seen well.</summary>
    private static readonly Vector3 s_middle = new(0, -230, 0);

    /// <summary>The <see cref="IAnswer.index"/> of the picture that fits.</summary>
    public int answerIndex;

    /// <summary>Flies about the right picture.</summary>
    public ParticleSystem? successParticle;

    /// <summary>How much the chosen picture grows in the middle. At 1 it stays where it is.</summary>
    public float targetScale = 1;

    public override int GetAnswer() => answerIndex;

    /// <summary>How long a picture slides in; at 0 it is in its place at once.</summary>
    protected virtual float SlideSeconds => 0;

    /// <summary>How long it is quiet before each picture.</summary>
    protected virtual float SecondsBefore => 0;

    /// <summary>Where a picture slides in from, beyond the edge.</summary>
    protected virtual float ComesFrom(BaseClickItem picture) => Outside;

    /// <summary>The key of what is said about a picture; the first one is 0.</summary>
    protected virtual string GetQuizNarrName(int quizIndex) => "";

    /// <summary>
    /// Shows all pictures. With the last one all is there, and the child may choose while it is still told. The characters go on in their mood.
    /// </summary>
    /// <param name="effect">What is heard when a picture comes.</param>
    /// <param name="task">The key of the line that asks for one of them.</param>
    protected async Task QuizPlay(string effect, string task)
    {
        blackBG?.FadeTo(1, FadeSeconds);
        foreach (var (i, picture) in quizItemObjList.Index())
        {
            if (SecondsBefore > 0)
                await Pause(SecondsBefore);
            Bring(picture);
            SoundLoader.PlaySfxFromKey(effect);
            picture.NoReactionGuideOn(true);
            var told = Say(GetQuizNarrName(i));
            if (i == quizItemObjList.Count - 1)
            {
                await Pause(SlideSeconds);
                OpenTurn(task);
            }
            await told;
        }
    }

    /// <summary>Lets a picture come.</summary>
    protected virtual void Bring(BaseClickItem picture)
    {
        picture.ObjActiveOn(true, 0);
        var place = picture.Node.Position;
        if (SlideSeconds > 0)
            picture.Node.MoveTo(place, SlideSeconds).From(place with { X = ComesFrom(picture) }).Ease(Ease.OutBack);
    }

    protected override Task SuccessOnCoroution()
    {
        if (successParticle.Alive() && currentClickItem.Alive())
            KrunetUtil.ParticlePlay(successParticle, currentClickItem.Node.Position);
        return Task.CompletedTask;
    }

    /// <summary>Brings the chosen picture to the middle, and lets it grow there.</summary>
    protected void BringToMiddle(Node picture)
    {
        picture.ScaleTo(picture.LocalScale * targetScale, GrowSeconds);
        picture.MoveLocalTo(s_middle, GrowSeconds);
    }
}
