namespace Tovana.Contents.Math.MM413.Scripts;

/// <content>The garden: sowing, watering, harvesting, and how it is kept until the next visit.</content>
public sealed partial class MM413_Stage
{
    private const int PlantsBeforeWaterHint = 3, PlantsBeforeGiftHint = 3, MostRocks = 7;
    private const float SecondsToShiver = 3;

    public MM413_Ground[] garden = [];
    public MM413_Seed[] seeds = [];
    public MM413_SpringCooler[] springCoolers = [];
    public MM413_WateringCan wateringCan = null!;
    public MM413_Character[] outsideCharacters = [];

    public MM413_Basket basket = null!;

    /// <summary>What stands there at the first visit: the bed, and the plant's number.</summary>
    public (int Ground, int Type)[] defaultPlants = [];

    private int _plantPlantedCount, _plantGrowCount, _hints;
    private bool _mayEnd, _hasGarden, _isUsedWaterItem;
    private double _growthHeardUntil;

    /// <summary>What has fallen out of the basket, and lies on the lawn.</summary>
    private IEnumerable<MM413_Plant> Fallen => outsideMap.FindAll<MM413_Plant>().Where(static plant => plant is { Ground: null, Place: null, Node.IsDoomed: false });

    private MM413_Plant? Thirsty => Array.Find(garden, static ground => ground.Plant is { IsGrowComplete: false })?.Plant;

    /// <summary>A bed to sow into; where rocks lie in all of them, one of those.</summary>
    private MM413_Ground? FreeBed => Array.Find(garden, static ground => ground.IsEmpty) ?? Array.Find(garden, static ground => ground.Plant is null);

    /// <summary>Who has planted all beds can only harvest.</summary>
    private string GardenTask => Array.Exists(garden, static ground => ground.Plant is null) ? MM413_SoundKey.kr_mm413_na_03_b
        : Thirsty is not null ? MM413_SoundKey.kr_mm413_na_04_b : MM413_SoundKey.kr_mm413_na_05_b;

    /// <summary>What can help a thirsty plant.</summary>
    private IEnumerable<Node> Waters => Thirsty is null ? [] : springCoolers.Where(static cooler => cooler.IsNeeded).Select(static cooler => cooler.Node).Append(wateringCan.Node);

    /// <summary>However many plants grow at once, one hears it once.</summary>
    public void HearGrowth()
    {
        if (Game.Clock.Time >= _growthHeardUntil)
            _growthHeardUntil = Game.Clock.Time + SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_growth_3);
    }

    private void SetUpGarden()
    {
        Restore();
        foreach (var ground in garden)
        {
            ground.OnPlantPlants += OnPlantPlants;
            if (ground.Plant is { } plant)
                Listen(plant);
        }
        foreach (var seed in seeds)
            seed.Dropped += static drop =>
            {
                if (drop.Place?.Node.Get<MM413_Ground>() is { Plant: not null } && !drop.IsRight)
                    SoundLoader.PlayFromKey(MM413_SoundKey.BedTaken);
                // Friends and the basket are glad of what has grown.
                else if (drop.Place is { } place && place.Node.Get<MM413_Ground>() is null)
                    SoundLoader.PlayFromKey(MM413_SoundKey.GrowFirst);
            };
        foreach (var cooler in springCoolers)
            WhenTapped(cooler.Node, () => Switch(cooler));
        wateringCan.OnBeginDragEvent += (_, _) => _isUsedWaterItem = true;
        wateringCan.OnEndDragEvent += (_, _) =>
        {
            if (!wateringCan.HasRaised && Thirsty is { } plant && !IsWatered(plant))
                SoundLoader.PlayFromKey(MM413_SoundKey.HoldCan);
        };
        foreach (var friend in outsideCharacters)
            WhenTapped(friend.Node, friend.Greet);
        foreach (var thing in outsideCharacters.Append<DragObject>(basket))
            LetCarry(thing);
        SpawnRocks().Forget();
        foreach (var cooler in springCoolers)
            Watch(cooler).Forget();
    }

    private void Switch(MM413_SpringCooler cooler)
    {
        _isUsedWaterItem = true;
        cooler.Switch();
    }

    /// <summary>In its turn the child may carry it about the lawn.</summary>
    private void LetCarry(DragObject thing)
    {
        thing.BeginDragPredicate += (_, _) => IsMyTurn;
        thing.OnBeginDragEvent += (_, _) =>
        {
            Interact!.AddInteractionCount();
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
        };
        thing.OnEndDragEvent += (_, _) =>
        {
            Interact!.RemoveInteractionCount();
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_put_3);
        };
    }

    private void Listen(MM413_Plant plant)
    {
        plant.OnGrowComplete += Save;
        plant.Settled += () =>
        {
            Bring(plant, plant.Place!);
            Save();
        };
    }

    /// <summary>Where a harvested plant goes: to a friend, into the basket, or into another bed.</summary>
    private void Bring(MM413_Plant plant, DropPlace place)
    {
        if (place == basket.Place)
        {
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
            basket.Keep(plant);
        }
        else if (place.Node.Get<MM413_Character>() is { } friend)
            friend.ReceivePlant(plant).Forget();
        else if (place.Node.Get<MM413_Ground>() is { } ground)
        {
            ground.Move(plant);
            Listen(ground.Plant!);
        }
    }

    private void OnPlantPlants(MM413_Plant plant)
    {
        Hit();
        Listen(plant);
        Save();
        // Whoever was here before knows how things grow.
        if (_hasGarden)
            return;
        plant.OnGrowComplete += () => OnPlantGrow(plant).Forget();
        var needsHint = ++_plantPlantedCount == PlantsBeforeWaterHint && !_isUsedWaterItem;
        if (_plantPlantedCount == 1 || needsHint)
            AskForWater(plant, needsHint).Forget();
    }

    private bool IsWatered(MM413_Plant plant) => springCoolers.Any(cooler => cooler.IsWorking && Array.IndexOf(cooler.grounds, plant.Ground) >= 0);

    /// <summary>The child hears of its thirst when it sees the plant.</summary>
    private async Task AskForWater(MM413_Plant plant, bool needsHint)
    {
        await Wait.While(() => plant is { IsAlive: true, Node.IsSwitchedOn: false }, Visit);
        if (plant is not { IsAlive: true, Node.IsActive: true, IsGrowComplete: false } || IsWatered(plant) || !Interact!.CanInteract)
            return;
        Say(MM413_SoundKey.kr_mm413_na_04_b).Forget();
        if (!needsHint)
            return;
        Stir(Waters);
        ShowStep(ShowWater);
    }

    private async Task OnPlantGrow(MM413_Plant plant)
    {
        var count = ++_plantGrowCount;
        if (count is not (1 or PlantsBeforeGiftHint))
            return;
        OfferEnd();
        await SoundLoader.Quiet(Visit);
        if (!_atOutside || !Interact!.CanInteract)
            return;
        var isLast = count == PlantsBeforeGiftHint;
        await Say(isLast ? MM413_SoundKey.kr_mm413_na_06_b : MM413_SoundKey.kr_mm413_na_05_b);
        if (isLast)
            ShowGift(plant);
    }

    /// <summary>The hand brings something that has grown to the nearest friend.</summary>
    private void ShowGift(MM413_Plant plant)
    {
        if (IsMyTurn && plant is { IsAlive: true, IsLoose: true, Ground: not null })
            HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(plant.Node, outsideCharacters.MinBy(friend => Vector3.Distance(friend.Node.Position, plant.Node.Position))!.Node));
    }

    /// <summary>The hand takes seeds to a free bed.</summary>
    private async Task ShowSowing(CancellationToken token)
    {
        if (FreeBed is { } bed && HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(seeds[2].Node, bed.Node)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>The hand touches the sprinkler that reaches a thirsty plant.</summary>
    private async Task ShowWater(CancellationToken token)
    {
        if (Thirsty is { } plant && Array.Find(springCoolers, cooler => Array.IndexOf(cooler.grounds, plant.Ground) >= 0) is { } cooler
            && HandGuideUtils.Show(shareData?.HandGuide, new Move.Tap(cooler.Node)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    private void OfferEnd()
    {
        if (_mayEnd)
            return;
        _mayEnd = true;
        main.OfferEnd(() => SayGoodbye().Forget());
    }

    private async Task SayGoodbye()
    {
        main.TakeBack();
        CloseTurn();
        _hasGarden = true;
        Save();
        await Say(MM413_SoundKey.Goodbye);
        CompleteStage();
    }

    private IEnumerable<Move> GardenMoves() =>
        _mayEnd ? [new Move.Confirm()]
        : Thirsty is { } plant ? [Array.Find(springCoolers, cooler => !cooler.IsWorking && Array.IndexOf(cooler.grounds, plant.Ground) >= 0) is { } cooler ? new Move.Tap(cooler.Node) : new Move.Wait(1)]
        : FreeBed is { } empty ? [new Move.Drag(seeds[0].Node, empty.Node)] : [];

    private async Task RemindInGarden(CancellationToken token)
    {
        if (_mayEnd && _hints++ % 2 == 1)
        {
            await Remind(MM413_SoundKey.kr_mn452_na_01_b, token);
            await PlavoCheckGuide.Remind(Node, token);
            return;
        }
        var ripe = garden.Select(static ground => ground.Plant).OfType<MM413_Plant>().Where(static plant => plant.IsGrowComplete).ToArray();
        var line = Thirsty is not null ? MM413_SoundKey.kr_mm413_na_04_b : _plantGrowCount > 0 && ripe.Length > 0 ? MM413_SoundKey.kr_mm413_na_05_b : GardenTask;
        // What it speaks of swells; what waters a thirsty plant stirs by itself.
        foreach (var thing in line == MM413_SoundKey.kr_mm413_na_05_b ? ripe : line == MM413_SoundKey.kr_mm413_na_03_b ? seeds : Enumerable.Empty<LoosePiece>())
            thing.Node.Pulse(1.1f, 1, times: 2);
        await Remind(line, token);
        if (!_mayEnd)
            await ShowNextMove(token);
    }

    /// <summary>Whoever sees friends shiver hears why, each time once, and how that ends.</summary>
    private async Task Watch(MM413_SpringCooler cooler)
    {
        while (true)
        {
            await Wait.Until(IsSomebodyWet, Visit);
            await Pause(SecondsToShiver);
            await SoundLoader.Quiet(Visit);
            if (!IsSomebodyWet() || !_atOutside || Interact is not { CanInteract: true })
                continue;
            SoundLoader.PlayFromKey(MM413_SoundKey.TooWet);
            cooler.Node.Pulse(1.2f, StirSeconds, 3);
            await Wait.While(() => cooler.IsWorking, Visit);
        }

        bool IsSomebodyWet() => cooler.IsForgotten && Array.Exists(outsideCharacters, friend => cooler.Wets(friend.Node.Position));
    }

    private async Task SpawnRocks()
    {
        while (true)
        {
            await Wait.Until(() => _atOutside, Visit);
            await Pause(Game.Random.Range(10f, 20f));
            var free = Array.FindAll(garden, static ground => ground.IsEmpty);
            if (_atOutside && free.Length > 0 && garden.Count(static ground => ground.HasRock) < MostRocks)
                Game.Random.Pick(free).SpawnRock(WhenTapped);
        }
    }

    private void Restore()
    {
        if (SaveUtils.LoadFromLecture<MM413_SaveData>() is not { } kept)
        {
            foreach (var (ground, type) in defaultPlants)
                garden[ground].SetPlant(type, MM413_Plant.MaxGrowth);
            return;
        }
        foreach (var plant in kept.plantedPlantDatas.Where(plant => plant.groundIndex < garden.Length && plant.plantType < GardenPlants.All.Count))
            garden[plant.groundIndex].SetPlant(plant.plantType, plant.growth);
        foreach (var type in kept.storagedPlantTypes.Where(static type => type < GardenPlants.All.Count))
        {
            var plant = MM413_Plant.Add(outsideMap, type, MM413_Plant.MaxGrowth, order: 0);
            Listen(plant);
            basket.PutBack(plant);
        }
        _hasGarden = kept.isFinished;
    }

    /// <summary>Whoever leaves early finds all of it again.</summary>
    private void Save() => SaveUtils.SaveInLecture(new MM413_SaveData
    {
        plantedPlantDatas = [.. garden.Index().Where(static ground => ground.Item.Plant is not null).Select(static ground =>
            new MM413_SaveData.PlantedPlantData { groundIndex = ground.Index, plantType = ground.Item.Plant!.PlantType, growth = ground.Item.Plant.CurrentGrowth })],
        storagedPlantTypes = [.. basket.Place.Pieces
            .OfType<MM413_Plant>().Concat(Fallen).Select(static plant => plant.PlantType)],
        isFinished = _hasGarden,
    });
}
