namespace Tovana.Contents.Coding.C0365;

/// <summary>What happens at the end of each dive: the submarine goes on, and Vezez comes up and praises the child.</summary>
internal static class DiveEnd
{
    private const float OutOfSight = 1300, Speed = 200;

    public static async Task GoOn(this Submarine submarine, ProgrammingGuide guide, string line, CancellationToken token)
    {
        submarine.Go(new(OutOfSight, 0), OutOfSight / Speed).Ease(Ease.InQuad);
        await guide.EnterAsync(token);
        guide.figure.State.Set(0, "clear", loop: true);
        await SoundLoader.Say(line, token);
    }
}
