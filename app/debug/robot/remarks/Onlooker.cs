namespace Tovana.SchoolDebug.Robot;

/// <summary>Watches the robot's play for one kind of fault.</summary>
internal abstract class Onlooker(Game game, Remarks remarks)
{
    protected Game Game => game;

    protected double Now => game.Clock.RealTime;

    /// <summary>The open stage, counted from 1.</summary>
    protected int Stage => Lecture is { StageNow: >= 0 } lecture ? lecture.StageNow + 1 : 0;

    protected IShowsStage? Lecture => LectureFinder.Find(game);

    /// <summary>The open stage, where the lecture is made of such.</summary>
    protected StageBase? Open => (Lecture as ShareData)?.currentStageData as StageBase;

    /// <summary>The play is over: time to say what can only be told at its end.</summary>
    public virtual void Conclude() { }

    protected void Fault(int stage, string what) => remarks.Add($"Stage {stage}: {what}", isSure: true);

    protected void Doubt(int stage, string what) => remarks.Add($"Stage {stage}: {what}", isSure: false);

    /// <summary>A thing by its node's name and by what is seen of it.</summary>
    protected static string NameOf(Node thing)
    {
        var look = thing.FindAll<Component>().Select(static part => part switch
        {
            ISkeletonView figure => figure.Skeleton.Data.Name,
            SpriteRenderer { Sprite.Picture: { } picture } => picture.Name,
            IText text => text.Text,
            _ => null,
        }).FirstOrDefault(static name => !string.IsNullOrEmpty(name));
        return look is null || look == thing.Name ? $"\"{thing.Name}\"" : $"\"{thing.Name}\" ({look})";
    }
}
