namespace Tovana.SchoolDebug.Kits;

public sealed class TT476Scene : KitScene
{
    private const string Bell = "TT476/Bell", Fruit = "TT476/Fruit", Friends = "TT476/Friends";

    private static readonly string[] s_fruit = ["red apple", "banana", "cherries"];

    public override string Title => "Loaders: what a scene loads by its address, and gives back";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("MonoPrefabLoader", ShowThings),
        ("MonoAtlasLoader", ShowSprites),
        ("MonoAssetTableLoader", ShowLanguages),
        ("AddressableUtility", ShowUtility),
    ];

    private static void ShowThings(KitStage stage)
    {
        AddBell(stage.Game);
        OfferLoading(stage, stage.Table.Add<MonoPrefabLoader>(static loader => loader.addresses = [Bell]), ("put one there", Put));

        void Put()
        {
            if (PrefabLoader.GetAsset(Bell) is { } bell)
                bell.Build(new Node(bell.Name, stage.Table) { LocalPosition = Anywhere(stage) });
            else
                stage.Text = "It has to be loaded first.";
        }
    }

    /// <summary>A sprite that is asked for too early shows as soon as its atlas is there.</summary>
    private static void ShowSprites(KitStage stage)
    {
        stage.Game.Assets.Add(Fruit, static () => new SpriteAtlas("Fruit", s_fruit.Select(static name => new Sprite(Pictures.Get(name)) { Name = name })));
        OfferLoading(stage, stage.Table.Add<MonoAtlasLoader>(static loader => loader.addresses = [Fruit]), s_fruit.Select(name => (name, (Action)(() => Put(name)))));

        void Put(string name) => new Node(name, stage.Table) { LocalPosition = Anywhere(stage) }.Add<SpriteRenderer>().Show("Fruit", name);
    }

    private static void ShowLanguages(KitStage stage)
    {
        var (assets, locale) = (stage.Game.Assets, stage.Game.Locales.Selected.Value);
        AddBell(stage.Game);
        assets.Add(LocalizedAssets.AddressOf(Friends, locale), () => new LocalizedAssets(assets).Add<NodeSource>("greeting", Bell));
        OfferLoading(stage, stage.Table.Add<MonoAssetTableLoader>(static loader => loader.tableReference = Friends), ("what greets in this language?", () => Greet().Forget()));

        async Task Greet()
        {
            var table = await assets.Load<LocalizedAssets>(LocalizedAssets.AddressOf(Friends, locale));
            stage.Text = $"{locale.NativeName}: {table?.Get<NodeSource>("greeting")?.Name ?? "nothing is loaded"}";
            assets.Release(table);
        }
    }

    private static void ShowUtility(KitStage stage)
    {
        AddBell(stage.Game);
        stage.Button("where is it?", () => AddressableUtility.GetAddress<NodeSource>(Bell, address => stage.Text = address));
        stage.Button("put one there", () => Put().Forget());

        async Task Put()
        {
            if (await AddressableUtility.PrefabInstantiateAsync<SpriteRenderer>(Bell) is { } picture)
                (picture.Node.Parent, picture.Node.LocalPosition) = (stage.Table, Anywhere(stage));
        }
    }

    private static void AddBell(Game game) => game.Assets.Add(Bell, static () => new NodeSource("bell", static node => node.Picture(Pictures.Get("bell"), default, 200)));

    private static void OfferLoading(KitStage stage, MonoLoader loader, params IEnumerable<(string Name, Action Do)> uses)
    {
        stage.Button("load", () => Load().Forget());
        foreach (var (name, use) in uses)
            stage.Button(name, use);
        stage.Button("give back", () =>
        {
            loader.Unload();
            stage.Text = $"{loader.LoadState}";
        });

        async Task Load()
        {
            await loader.Load("TT476", share => stage.Text = $"{share:P0}");
            stage.Text = $"{loader.LoadState}";
        }
    }

    private static Vector3 Anywhere(KitStage stage) => new(stage.Game.Random.Range(-300f, 500f), stage.Game.Random.Range(-250f, 250f), 0);
}
