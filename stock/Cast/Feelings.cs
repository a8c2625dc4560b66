namespace Tovana.Stock;

/// <summary>Gives a face a mood, which lasts whatever the figure does: it idles, walks, talks and blinks in it.</summary>
public static class Feelings
{
    /// <summary>Feels so until something else is said; <see cref="Mood.Calm"/> ends it.</summary>
    public static void Feel(this ISkeletonView figure, Mood mood) => figure.Skeleton.Overlay = Expression.Of(figure.Skeleton).With(mood, mood, lasts: true);

    /// <summary>How somebody feels, as far as its eyes tell.</summary>
    public static Mood Feels(this ISkeletonView figure) => (figure.Skeleton.Overlay as Expression)?.Eyes ?? Mood.Calm;

    /// <summary>Puts a face together from parts of several moods; null leaves a part out.</summary>
    public static void Feel(this ISkeletonView figure, Mood? eyes, Mood? mouth) => figure.Skeleton.Feel(eyes, mouth);

    /// <summary>The same for a figure that is only drawn.</summary>
    public static void Feel(this Skeleton figure, Mood mood) => figure.Feel(mood, mood);

    public static void Feel(this Skeleton figure, Mood? eyes, Mood? mouth) => figure.Overlay = Expression.Of(figure).With(eyes, mouth);

    /// <summary>Looks at something, wherever it goes; null ends it.</summary>
    public static void LookAt(this ISkeletonView figure, Node? target)
    {
        LivingEyes.Of(figure.Skeleton);
        (figure.Node.Get<Gaze>() ?? figure.Node.Add<Gaze>()).Turn(figure, target);
    }
}
