namespace Tovana.Contents.Exp.E0461;

/// <summary>A horse that lies in the straw. It gets up when it is touched, and its head knocks down the bucket that hangs there.</summary>
public sealed class E0461_GrayHorse : E0461_InteractionObject
{
    private const float SecondsToBucket = 0.2f, SecondsToStand = 1;

    public E0461_Bucket bucket = null!;

    private bool _isUp;

    private FarmAnimal Horse => Node.Get<FarmAnimal>()!;

    public override async Task React(CancellationToken token)
    {
        if (_isUp)
        {
            await Wait.Seconds(Horse.Answer("surprise"), token);
            return;
        }
        _isUp = true;
        Horse.Figure.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(Scripts.E0461_SoundKey.c0463_23_horsesnoring);
        await Wait.Seconds(SecondsToBucket, token);
        bucket.PullDown();
        await Wait.Seconds(SecondsToStand, token);
    }

    protected override void OnStart() => Horse.Figure.State.Set(0, "lie", loop: true);
}
