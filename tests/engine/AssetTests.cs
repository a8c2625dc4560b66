/*
 * Loads and releases assets through Game.Assets and reads Drum.IsDisposed to see when the last
 * share is gone. Each test registers its factories first, then asks for them by address, type or
 * band. Counters and lists filled inside the callbacks show how often a factory or a registration
 * really ran.
 */
namespace Tovana.Engine.Tests;

public sealed class AssetTests : GameTests
{
    [Fact]
    public void AnOperationReleasedByAListenerGivesOnlyItsOwnShareBack()
    {
        Game.Assets.Add("drum", static async () =>
        {
            await Wait.NextFrame();
            return new Drum();
        });
        // The factory waits a frame, so the Load below joins while this operation still runs. The
        // listener gives back one of two shares, and the drum lives until the second Release.
        var begun = Game.Assets.Begin<Drum>("drum");
        begun.Completed += static ended => ended.Release();
        var held = Game.Assets.Load<Drum>("drum");
        Game.StepUntil(() => held.IsCompleted, 1);
        Assert.Equal((AssetStatus.Succeeded, false), (begun.Status, begun.Result!.IsDisposed));

        Game.Assets.Release(begun.Result);
        Assert.True(begun.Result.IsDisposed);
    }

    /// <summary>Two sounds of a lecture may be the same: both are given back, and nothing of them stays.</summary>
    [Fact]
    public void AnAssetWithTwoAddressesGoesWithTheLastOfThem()
    {
        var drum = new Drum();
        var made = 0;
        foreach (var address in new[] { "drum", "tom" })
            Game.Assets.Add(address, () =>
            {
                made++;
                return drum;
            });
        // The third load reuses the first result, so the factories run twice for three loads. All
        // three shares hold the same drum, so two releases leave it whole.
        var loads = new[] { "drum", "tom", "drum" }.Select(address => End(Game.Assets.Load<Drum>(address))).ToArray();
        Assert.Equal(2, made);
        Game.Assets.Release(loads[0]);
        Game.Assets.Release(loads[1]);
        Assert.False(drum.IsDisposed);
        Game.Assets.Release(loads[2]);
        Assert.True(drum.IsDisposed);
        End(Game.Assets.Load<Drum>("drum"));
        End(Game.Assets.Load<Drum>("tom"));
        Assert.Equal(4, made);
    }

    [Fact]
    public void WhatBelongsTogetherIsRegisteredOnceAndOnlyWhenSomebodyAsksForIt()
    {
        var registered = new List<string>();
        foreach (var band in new[] { "drums", "flutes", "harps" })
            Game.Assets.AddWhenAsked(band, () =>
            {
                registered.Add(band);
                Game.Assets.Add($"{band}/big", static () => new Drum(), band);
            });
        Assert.Empty(Game.Assets.Find(typeof(Drum), "trumpets"));
        Assert.Empty(registered);

        Assert.Single(Game.Assets.Find(null, "drums"));
        Assert.Single(Game.Assets.Find(null, "drums"));
        // Loading by address also triggers the registration of that band, while "flutes", never
        // asked for, stays unregistered.
        Assert.NotNull(End(Game.Assets.Load<Drum>("harps/big")));
        Assert.Equal(["drums", "harps"], registered);
    }

    private sealed class Drum : IDisposable
    {
        public bool IsDisposed { get; private set; }

        public void Dispose() => IsDisposed = true;
    }
}
