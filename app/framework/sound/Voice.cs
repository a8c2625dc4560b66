using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Gives a figure another voice than its name tells: a bear that is somebody's mother, say. Its lips move with that one's lines.</summary>
public sealed class Voice : Component
{
    public Speaker speaker;

    public static Speaker Of(ISkeletonView figure) => figure.Node.Get<Voice>()?.speaker ?? Speakers.OfFigure(figure.Skeleton.Data.Name);
}
