using Tovana.Common.Script.BaseFramework.Lecture.Addressable;
using Tovana.Common.Script.BaseFramework.Lecture.Addressable.AssetTable;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What lectures load before they are shown, and give back at their end.</summary>
public sealed class LoaderTests : GameTests
{
    public LoaderTests()
    {
        AssetReferenceLoadManager.Initialize();
        AtlasBindManager.Initialize();
    }

    [Fact]
    public void WhatTwoLoadersShareStaysUntilBothAreUnloaded()
    {
        var (bell, drum) = (AddThing("bell"), AddThing("drum"));
        var (first, second) = (new AddressableAssetLoader<Thing>("bell", "drum", "none"), new AddressableAssetLoader<Thing>("bell"));
        var parts = new List<float>();
        End(first.Load("", parts.Add));
        End(second.Load(""));
        Assert.Equal([1 / 3f, 2 / 3f, 1f], parts);

        first.Unload();
        first.Unload();
        Assert.Equal((false, true), (bell.IsDisposed, drum.IsDisposed));
        Assert.Equal((bell, null), (AddressableAssetLoader<Thing>.GetAsset("bell"), AddressableAssetLoader<Thing>.GetAsset("drum")));
        second.Unload();
        Assert.Equal((true, false), (bell.IsDisposed, AddressableAssetLoader<Thing>.IsGlobalLoaded));
    }

    [Fact]
    public void WhatArrivesAfterItsLoaderWasUnloadedGoesAgain()
    {
        var arrival = new TaskCompletionSource<Thing>();
        Game.Assets.Add("late", () => arrival.Task);
        var loader = new AddressableAssetLoader<Thing>("late");
        var loading = loader.Load("");
        loader.Unload();
        var thing = new Thing();
        arrival.SetResult(thing);
        End(loading);
        Assert.Equal((ResourceLoadState.Unloaded, true, 0), (loader.LoadState, thing.IsDisposed, AddressableAssetLoader<Thing>.LoadCount));
    }

    [Fact]
    public void SpritesFindTheirAtlasByTheNameUnderWhichItWasLoaded()
    {
        const string Address = "MO413/Fruit_{locale}";
        var arrival = new TaskCompletionSource<SpriteAtlas>();
        var loads = 0;
        Game.Assets.Add("MO413/Fruit_en-US", () =>
        {
            loads++;
            return arrival.Task;
        });
        var renderer = new Node("apple").Add<SpriteRenderer>();
        renderer.Show("Fruit_{locale}", "apple");
        var told = new List<string>();
        AtlasLoader.OnAtlasLoaded += atlas => told.Add(atlas.Name);
        AtlasLoader.OnAtlasUnLoaded += told.Add;

        var (first, second) = (new AtlasLoader(Address), new AtlasLoader(Address));
        var loading = Task.WhenAll(first.Load("MO413"), second.Load("MO413"));
        arrival.SetResult(new SpriteAtlas("Fruit", new Sprite(Pictures.Get("red apple")) { Name = "apple" }));
        End(loading);
        Assert.Equal((1, "apple"), (loads, renderer.Sprite?.Name));

        Game.Locales.Select("ko-KR");
        first.Unload();
        Assert.NotNull(AtlasLoader.GetAtlas("MO413", "Fruit_{locale}"));
        second.Unload();
        Assert.Null(AtlasLoader.GetAtlas(Address));
        Assert.Equal(["Fruit", "Fruit_{locale}"], told);
        renderer.Sprite = null;
        renderer.Show("Fruit_{locale}", "apple");
        Assert.Null(renderer.Sprite);
    }

    [Fact]
    public void LocalisedAssetsStayThoseOfTheLanguageInWhichTheSceneBegan()
    {
        var bell = AddThing("bell");
        Game.Assets.Add("Things_en-US", () => new LocalizedAssets(Game.Assets).Add<Thing>("sound", "bell"));
        var (loader, missing) = (new AssetTableLoader("Things"), new AssetTableLoader("Nothing"));
        End(loader.Load(""));
        End(missing.Load(""));
        Assert.Equal((ResourceLoadState.Loaded, ResourceLoadState.None), (loader.LoadState, missing.LoadState));

        Game.Locales.Select("ko-KR");
        Assert.False(bell.IsDisposed);
        loader.Unload();
        Assert.True(bell.IsDisposed);
    }

    private Thing AddThing(string address)
    {
        var thing = new Thing();
        Game.Assets.Add(address, () => thing);
        return thing;
    }

    private sealed class Thing : IDisposable
    {
        public bool IsDisposed { get; private set; }

        public void Dispose() => IsDisposed = true;
    }
}
