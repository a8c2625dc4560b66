namespace Tovana.Engine;

/// <summary>How one value of a bone goes in an animation, seen from the bone at rest.</summary>
internal readonly record struct BoneTrack(int Bone, BoneChannel Channel, MotionKey[] Keys)
{
    /// <summary>Lays this moment's value over a pose: in its place, or added to it.</summary>
    public void Write(ref BonePose pose, in BonePose rest, float time, float alpha = 1, bool isAdded = false)
    {
        var value = MotionKey.Evaluate(Keys, time);
        switch (Channel)
        {
            case BoneChannel.X:
                pose.X = isAdded ? pose.X + (value * alpha) : float.Lerp(pose.X, rest.X + value, alpha);
                break;
            case BoneChannel.Y:
                pose.Y = isAdded ? pose.Y + (value * alpha) : float.Lerp(pose.Y, rest.Y + value, alpha);
                break;
            case BoneChannel.Turn:
                pose.Turn = isAdded ? pose.Turn + (value * alpha) : float.Lerp(pose.Turn, rest.Turn + value, alpha);
                break;
            case BoneChannel.ScaleX:
                pose.ScaleX = isAdded ? pose.ScaleX * float.Lerp(1, value, alpha) : float.Lerp(pose.ScaleX, rest.ScaleX * value, alpha);
                break;
            default:
                pose.ScaleY = isAdded ? pose.ScaleY * float.Lerp(1, value, alpha) : float.Lerp(pose.ScaleY, rest.ScaleY * value, alpha);
                break;
        }
    }
}
