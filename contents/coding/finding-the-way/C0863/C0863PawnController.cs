namespace Tovana.Contents.Coding.C0863;

/// <summary>A dog whose steps one hears, but for the last ones before the goal.</summary>
public sealed class C0863PawnController : MakePathBasePawnController
{
    private Noise _steps = null!;

    public override async Task Go(Walk walk, CancellationToken token)
    {
        _steps.Begin(C0863_SoundKey.PawnWalk1St);
        Entered += Hush;
        try
        {
            await base.Go(walk, token);
        }
        finally
        {
            Entered -= Hush;
        }
        await _steps.Fade(token);

        void Hush(int cell)
        {
            if (walk.IsWhole && cell == walk.Cells - 1)
                _steps.Fade(token).Forget();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _steps = Node.Add<Noise>();
    }
}
